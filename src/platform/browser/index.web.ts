import { links } from "../links";
import { onSend, perform } from "../recorder";
import type { Browser } from "./contract";

/** A page is not told when a window of another origin closes, so it has to poll. */
const LOOK_EVERY = 300;

const openAuth: Browser["openAuth"] = async (url, scheme) => {
  await perform("browser", "openAuth");
  const popup = /^https?:/i.test(url) && window.open(url, "_blank", "popup,width=420,height=640");
  if (!popup) throw new Error("The browser did not open the page");
  popup.opener = null;
  return new Promise((resolve) => {
    const watch = setInterval(() => popup.closed && finish(undefined), LOOK_EVERY);
    const stopListening = onSend("link", (link) => link.startsWith(`${scheme}://`) && finish(link));
    const finish = (link: string | undefined) => {
      clearInterval(watch);
      stopListening();
      popup.close();
      resolve(link);
    };
  });
};

export const browser: Browser = {
  isAvailable: async () => true,
  open: (url) => links.openURL(url),
  openAuth,
};
