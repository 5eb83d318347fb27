import { scanFromURLAsync } from "expo-camera";

import type { QRReader } from "./contract";

export const qrReader: QRReader = {
  async read(base64) {
    // The image loader detects the format from the bytes, so "jpeg" here works for every format.
    const codes = await scanFromURLAsync(`data:image/jpeg;base64,${base64}`, ["qr"]);
    return codes.map(({ data }) => data);
  },
};
