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

/** The last record of every ZIP archive begins with these bytes. */
const LAST_RECORD = [0x50, 0x4b, 5, 6];

/**
 * A Wi-Fi's sign-in page that answers instead lacks that record. So does a download that broke off halfway, which
 * Android passes off as whole.
 */
const isWholeArchive = (bytes: Uint8Array) =>
  bytes.some((_, start) => LAST_RECORD.every((byte, index) => bytes[start + index] === byte));

/** The month ("YYYYMM") comes as a zipped CSV file, which is handed on unopened. */
export async function downloadArchive(homeId: string, month: string): Promise<SharedFile> {
  const { bytes, contentType } = await client.GetMonthlyHomeEnergyZIP(homeId, month);
  if (!isWholeArchive(bytes)) {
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
