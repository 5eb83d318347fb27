import { followInsets } from "../insets";
import { given } from "../recorder";
import type { StatusBar } from "./contract";

export type { BarStyle } from "./contract";

followInsets();

function readThemeColor(): HTMLMetaElement {
  const known = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  if (known) return known;
  const made = document.head.appendChild(document.createElement("meta"));
  made.name = "theme-color";
  return made;
}

export const statusBar: StatusBar = {
  getHeight: async () => given("insets")?.top ?? 0,
  // The browser chooses the colour of its status icons by itself.
  setBarStyle() {},
  setBackgroundColor(color) {
    if (globalThis.document) readThemeColor().content = color;
  },
};
