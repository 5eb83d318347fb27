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

/** The month ("YYYYMM") comes as a zipped CSV file, which is handed on unopened. */
export async function downloadArchive(homeId: string, month: string): Promise<SharedFile> {
  const { bytes, contentType } = await client.GetMonthlyHomeEnergyZIP(homeId, month);
  if (bytes.length === 0) {
    console.log("Downloaded data is incorrect: ", `no bytes of ${contentType}`);
    throw new MyError(i18n.t("Downloaded data is incorrect."));
  }
  return {
    title: i18n.t("Download Energy Data"),
    name: `${month}.csv.zip`,
    mimeType: "application/zip",
    base64: toBase64(bytes),
  };
}
