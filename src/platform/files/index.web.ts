import type { Files } from "./contract";

const toBytes = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

export const files: Files = {
  writeTemporary: async (_name, base64, mimeType) =>
    URL.createObjectURL(new Blob([toBytes(base64)], { type: mimeType })),
};
