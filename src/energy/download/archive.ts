import { client } from "@/api/client";
import { MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { SharedFile } from "@/platform/share";

const CHUNK = 8192;

function toBase64(bytes: Uint8Array): string {
  let letters = "";
  for (let start = 0; start < bytes.length; start += CHUNK)
    letters += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  return btoa(letters);
}

/** Every ZIP archive begins with these letters, and a Wi-Fi's sign-in page that answers instead doesn't. */
const isArchive = ([first, second]: Uint8Array) => first === 0x50 && second === 0x4b;

/** The month ("YYYYMM") comes as a zipped CSV file, which is handed on unopened. */
export async function downloadArchive(homeId: string, month: string): Promise<SharedFile> {
  const { bytes, contentType } = await client.GetMonthlyHomeEnergyZIP(homeId, month);
  if (!isArchive(bytes)) {
    console.log("Downloaded data is incorrect: ", `${bytes.length} bytes of ${contentType}`);
    throw new MyError(i18n.t("Downloaded data is incorrect."));
  }
  return {
    title: i18n.t("Download Energy Data"),
    name: `${month}.csv.zip`,
    mimeType: "application/zip",
    base64: toBase64(bytes),
  };
}
