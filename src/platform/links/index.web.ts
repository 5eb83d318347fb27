import { perform, record } from "../recorder";
import type { Links } from "./contract";

const inTab = (url: string) => /^https?:/i.test(url);

export const links: Links = {
  // No other application stands beside a page, but for the mail program.
  canOpenURL: async (url) => inTab(url) || /^mailto:/i.test(url),
  async openURL(url) {
    await perform("links", "openURL", url);
    if (!inTab(url)) {
      if (/^mailto:/i.test(url)) location.assign(url);
      return;
    }
    const tab = window.open(url, "_blank");
    if (!tab) throw new Error("The browser keeps new tabs closed");
    tab.opener = null;
  },
  openSettings: async () => record("links", "openSettings"),
};
