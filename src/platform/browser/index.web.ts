import { links } from "../links";
import type { Browser } from "./contract";

export const browser: Browser = { isAvailable: async () => true, open: (url) => links.openURL(url) };
