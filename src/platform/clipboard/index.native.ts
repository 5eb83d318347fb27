import * as ExpoClipboard from "expo-clipboard";

import { appState } from "../appState";
import { whenActive } from "../appState/whenActive";
import type { Clipboard } from "./contract";

export const clipboard: Clipboard = {
  async setString(text) {
    await ExpoClipboard.setStringAsync(text);
  },
  async getString() {
    // Android shows an empty clipboard to an application without the focus.
    await appState.focused();
    const text = await ExpoClipboard.getStringAsync().catch(() => "");
    // While an iPhone asks whether the text may be pasted, the application is not active. Whoever reads at each
    // return must not take the end of that question for another one.
    await new Promise<void>(whenActive);
    return text;
  },
};
