import { useSyncExternalStore } from "react";

import { record } from "../recorder";
import { AlertDialog } from "./AlertDialog";
import type { AlertFacility, ShowAlert } from "./contract";
import { closeFirst, firstDialog, openDialog, subscribe } from "./queue";
import { showSoon } from "./showSoon";

export type { AlertButton, AlertOptions } from "./contract";

export const showAlertNow: ShowAlert = (title, message = "", buttons = [], options = {}) => {
  record("alert", "show", { title, message, buttons: buttons.map(({ text }) => text) });
  openDialog({ title, message, buttons: buttons.length ? buttons : [{ text: "OK" }], ...options });
};

export const Alert: AlertFacility["Alert"] = { alert: showSoon(showAlertNow) };

/** React Native's `Alert` does nothing in a browser, so this host renders the dialogs. */
export function AlertHost() {
  const dialog = useSyncExternalStore(subscribe, firstDialog);
  return dialog ? <AlertDialog key={dialog.id} {...dialog} onClose={closeFirst} /> : null;
}
