import { given, onSet, record } from "../recorder";
import type { ColorScheme, ColorSchemeName } from "./contract";

export type { ColorSchemeName };

const asked = globalThis.location && new URLSearchParams(globalThis.location.search).get("theme");
const dark = globalThis.matchMedia?.("(prefers-color-scheme: dark)");

const toName = (scheme: string | null | undefined): ColorSchemeName | undefined =>
  scheme === "light" || scheme === "dark" ? scheme : undefined;

/** The panel's setting takes precedence, then `?theme=dark` in the address, then the browser's own. */
const read = () => toName(given("colorScheme")) ?? toName(asked) ?? (dark?.matches ? "dark" : "light");

let style: 0 | 1 | 2 = 0;

function showStyle() {
  const page = globalThis.document?.documentElement;
  if (page) page.style.colorScheme = [read(), "light", "dark"][style] ?? "";
}

showStyle();
dark?.addEventListener("change", showStyle);
onSet("colorScheme", showStyle);

export const colorScheme: ColorScheme = {
  asked: asked === "device_settings" ? asked : toName(asked),
  current: read,
  subscribe(listener) {
    const report = () => listener(read());
    const unset = onSet("colorScheme", report);
    dark?.addEventListener("change", report);
    return () => {
      unset();
      dark?.removeEventListener("change", report);
    };
  },
  setStyle(wanted) {
    style = wanted;
    showStyle();
    record("colorScheme", "setStyle", wanted);
  },
};
