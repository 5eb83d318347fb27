import type { BluetoothEvent } from "./contract";

const listeners = new Set<(event: BluetoothEvent) => void>();

export const emit = (event: BluetoothEvent) => listeners.forEach((listener) => listener(event));

export function subscribe(listener: (event: BluetoothEvent) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const toShortUuid = (uuid: string) =>
  uuid.toLowerCase().replace(/^0000(\w{4})-0000-1000-8000-00805f9b34fb$/, "$1");

export const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));

export const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

export const toServiceData = (data: Record<string, string> | null | undefined) =>
  Object.fromEntries(Object.entries(data ?? {}).map(([uuid, text]) => [toShortUuid(uuid), fromBase64(text)]));
