import { onSend } from "../recorder";
import type { IncomingLinks } from "./contract";

const SIMULATION = ["os", "lang", "theme", "world"];

/**
 * A page that was opened by a link has a path. The path is removed from the address bar at once, because
 * links carry login tokens and a reload must not use one again.
 */
function takeLink(): string | null {
  const page = globalThis.document && globalThis.location;
  if (!page || page.pathname === "/") return null;
  const link = new URL(page.href);
  const pairs = link.search.slice(1).split("&");
  const isSimulation = (pair: string) => SIMULATION.includes(pair.split("=")[0] ?? "");
  const kept = pairs.filter(isSimulation).join("&");
  history.replaceState(null, "", kept ? `/?${kept}` : "/");
  link.search = pairs.filter((pair) => !isSimulation(pair)).join("&");
  return link.href;
}

let launchLink: string | null | undefined;

export const incomingLinks: IncomingLinks = {
  async initialUrl() {
    if (launchLink === undefined) launchLink = takeLink();
    return launchLink;
  },
  subscribe: (listener) => onSend("link", (url) => listener({ url })),
};
