import { prepareZXingModule, purgeZXingModule, readBarcodes } from "zxing-wasm/reader";
import decoderAddress from "zxing-wasm/reader/zxing_reader.wasm";

import type { QRReader } from "./contract";

// Left to itself, the library fetches its decoder from a public host.
const overrides = { locateFile: () => decoderAddress };

/** The library would keep a failed download for good. */
const loadDecoder = () =>
  prepareZXingModule({ overrides, fireImmediately: true }).catch((error: unknown) => {
    purgeZXingModule();
    throw error;
  });

/** The browser reads more formats than the decoder does. A transparent picture is laid on white. */
async function toPixels(base64: string): Promise<ImageData> {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const picture = await createImageBitmap(new Blob([bytes]));
  const { width, height } = picture;
  const pen = new OffscreenCanvas(width, height).getContext("2d");
  if (!pen) throw new Error("The browser cannot draw the picture");
  pen.fillStyle = "white";
  pen.fillRect(0, 0, width, height);
  pen.drawImage(picture, 0, 0);
  picture.close();
  return pen.getImageData(0, 0, width, height);
}

export const qrReader: QRReader = {
  async read(base64) {
    await loadDecoder();
    const codes = await readBarcodes(await toPixels(base64), { formats: ["QRCode"] });
    return codes.filter(({ isValid }) => isValid).map(({ text }) => text);
  },
};
