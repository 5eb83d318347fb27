import { phone } from "../phone";
import { onSend, record } from "../recorder";
import type { BackKey } from "./contract";
import { onBackButton, setSteps } from "./pageHistory";

const BACK_BUTTON = "BrowserBack";

const listeners: (() => boolean)[] = [];

// Dialogs and sheets handle Escape before it gets here, as they do Android's back key. They act on "keyup",
// so this listener does too.
globalThis.window?.addEventListener("keyup", ({ key, code }) => {
  if (key === "Escape" && (phone.os === "android" || code === BACK_BUTTON))
    listeners.findLast((listener) => listener());
});

function press(code?: string): void {
  const target = document.activeElement ?? document.body;
  target.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape", code, bubbles: true, cancelable: true }));
}

onSend("back", () => press());
onBackButton(() => press(BACK_BUTTON));

export const backKey: BackKey = {
  subscribe(listener) {
    listeners.push(listener);
    return () => {
      const index = listeners.indexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
  exitApp: () => record("backKey", "exitApp"),
  setSteps,
};
