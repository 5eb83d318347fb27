import { type Insets, onSet } from "./recorder";

// The safe-area library measures an element whose paddings are the browser's own insets.
const PROBE = 'body > div[style*="safe-area-inset-top"]';

const NONE: Insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Gives the page the notch and home indicator that the simulator's panel has set. */
export function followInsets(): void {
  const sheet = globalThis.document?.head.appendChild(document.createElement("style"));
  onSet("insets", (value) => {
    const { top, right, bottom, left } = { ...NONE, ...value };
    const padding = [top, right, bottom, left].map((side) => `${side}px`).join(" ");
    if (sheet) sheet.textContent = value ? `${PROBE} { padding: ${padding} !important }` : "";
  });
}
