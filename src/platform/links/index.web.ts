import { given, perform, record } from "../recorder";
import type { Links } from "./contract";

const inTab = (url: string) => /^https?:/i.test(url);

/** The simulated iPhone has the partners' applications, unless the panel has taken other applications away. */
const isInstalled = (url: string) =>
  /^(sesame|morninplus):/.test(url) && !given("refusals")?.includes("intents");

export const links: Links = {
  canOpenURL: async (url) => inTab(url) || /^mailto:/i.test(url) || isInstalled(url),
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
