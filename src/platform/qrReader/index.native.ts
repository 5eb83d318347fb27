import { scanFromURLAsync } from "expo-camera";

import type { QRReader } from "./contract";

export const qrReader: QRReader = {
  async read(base64) {
    // The picture's loader tells the format by the bytes, whatever the address calls it.
    const codes = await scanFromURLAsync(`data:image/jpeg;base64,${base64}`, ["qr"]);
    return codes.map(({ data }) => data);
  },
};
