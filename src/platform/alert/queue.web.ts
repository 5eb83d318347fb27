import type { AlertButton, AlertOptions } from "./contract";

export interface Dialog extends AlertOptions {
  id: number;
  title: string;
  message: string;
  buttons: AlertButton[];
}

let dialogs: Dialog[] = [];
let count = 0;
const listeners = new Set<() => void>();

function change(next: Dialog[]) {
  dialogs = next;
  for (const listener of listeners) listener();
}

export const firstDialog = (): Dialog | undefined => dialogs[0];
export const openDialog = (dialog: Omit<Dialog, "id">) =>
  change([...dialogs, { ...dialog, id: (count += 1) }]);
export const closeFirst = () => change(dialogs.slice(1));

export function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
