import { phone } from "../phone";
import { onSend, record } from "../recorder";
import type { BackKey } from "./contract";

const listeners: (() => boolean)[] = [];

// Dialogs and sheets take the Escape key before it comes here, as they take Android's back key.
// They do so when it is let go.
globalThis.window?.addEventListener("keyup", ({ key }) => {
  if (key === "Escape" && phone.os === "android") listeners.findLast((listener) => listener());
});

onSend("back", () => {
  const target = document.activeElement ?? document.body;
  target.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape", bubbles: true, cancelable: true }));
});

export const backKey: BackKey = {
  subscribe(listener) {
    listeners.push(listener);
    return () => {
      const index = listeners.indexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
  exitApp: () => record("backKey", "exitApp"),
};
