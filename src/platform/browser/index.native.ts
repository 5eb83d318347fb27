import * as WebBrowser from "expo-web-browser";

import { phone } from "../phone";
import type { Browser } from "./contract";

export const browser: Browser = {
  async isAvailable() {
    if (phone.os === "ios") return true;
    const { servicePackages } = await WebBrowser.getCustomTabsSupportingBrowsersAsync();
    return servicePackages.length > 0;
  },
  async open(url) {
    await WebBrowser.openBrowserAsync(url);
  },
  async openAuth(url, scheme) {
    const result = await WebBrowser.openAuthSessionAsync(url, `${scheme}://`);
    return result.type === "success" ? result.url : undefined;
  },
};
