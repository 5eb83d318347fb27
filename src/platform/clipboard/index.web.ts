import { given, perform } from "../recorder";
import type { Clipboard } from "./contract";

export const clipboard: Clipboard = {
  async setString(text) {
    await perform("clipboard", "setString", text);
    // A page that came over plain http from another machine has no clipboard.
    await globalThis.navigator.clipboard?.writeText(text);
  },
  getString: async () =>
    given("clipboard") ?? (await globalThis.navigator.clipboard?.readText().catch(() => "")) ?? "",
};
