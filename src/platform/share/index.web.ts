import { files } from "../files";
import { perform } from "../recorder";
import type { Share } from "./contract";

export type { SharedFile } from "./contract";

const isCancel = (error: unknown) => error instanceof Error && error.name === "AbortError";

export const share: Share = {
  async shareText({ title, message }) {
    await perform("share", "shareText", { title, message });
    await globalThis.navigator.share?.({ title, text: message }).catch((error: unknown) => {
      if (!isCancel(error)) throw error;
    });
  },
  /** A download: browsers share files of a few kinds only. */
  async shareFile({ title, name, mimeType, base64 }) {
    await perform("share", "shareFile", { title, name, mimeType });
    const link = document.createElement("a");
    link.href = await files.writeTemporary(name, base64, mimeType);
    link.download = name;
    link.click();
  },
};
