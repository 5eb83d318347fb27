import { Alert } from "../alert";
import { clipboard } from "../clipboard";
import { files } from "../files";
import { getLocales } from "../locales";
import { perform } from "../recorder";
import type { Share } from "./contract";

export type { SharedFile } from "./contract";

const isCancel = (error: unknown) => error instanceof Error && error.name === "AbortError";

/**
 * This dialog replaces the share sheet where a browser has none, or refuses it because the tap was too long
 * ago.
 */
function offerToCopy(title: string, message: string): void {
  const copy = () => void clipboard.setString(message).catch(() => console.warn("The text was not copied"));
  const text = getLocales()[0]?.languageCode === "ja" ? "コピー" : "Copy";
  Alert.alert(title, message, [{ text, onPress: copy }, { text: "OK" }]);
}

export const share: Share = {
  async shareText({ title, message }) {
    await perform("share", "shareText", { title, message });
    if (!globalThis.navigator.share) return offerToCopy(title, message);
    await navigator.share({ title, text: message }).catch((error: unknown) => {
      if (!isCancel(error)) offerToCopy(title, message);
    });
  },
  /** The file is downloaded, since browsers share files of a few kinds only. */
  async shareFile({ title, name, mimeType, base64 }) {
    await perform("share", "shareFile", { title, name, mimeType });
    const link = document.createElement("a");
    link.href = await files.writeTemporary(name, base64, mimeType);
    link.download = name;
    link.click();
  },
};
