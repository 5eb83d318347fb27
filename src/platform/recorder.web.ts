// The browser stands in for the phone. This file records what the application asks of the phone, and lets the
// simulator's panel or a test set and send what a real phone would report.

import { connectPanel } from "./panel";

interface PhoneRecord {
  facility: string;
  name: string;
  data: unknown;
}

export interface Insets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** The panel can set these; an absent value leaves the browser's own. */
export interface Situation {
  /** This maps a permission's name to its status, such as "denied". */
  permissions: Record<string, string>;
  /**
   * This maps a permission's name to the user's answer when asked. Without an entry a request changes
   * nothing.
   */
  permissionAnswers: Record<string, string>;
  /** Changing the phone's position crosses geofences. */
  position: { latitude: number; longitude: number };
  network: { type?: string; isConnected?: boolean | null; isInternetReachable?: boolean | null };
  appState: string;
  /** The adapter's state is "on", "off" or "unauthorized". */
  bluetooth: string;
  wifi: {
    /**
     * This moves the phone to another network, as its owner would in the settings. "off" turns the Wi-Fi off.
     */
    network?: "home" | "hub" | "none" | "off";
    /** Joining a hub's access point fails with this system code. */
    joinError?: string;
    scanAlwaysAvailable?: boolean;
    localNetwork?: boolean;
  };
  colorScheme: string;
  insets: Partial<Insets>;
  /** The operations of the facilities named here, such as "intents", fail from now on. */
  refusals: string[];
  /** This text stands in for the browser's clipboard, which a page may not read without asking. */
  clipboard: string;
  /** The signed-in user has already stored this ID and password on the phone. */
  routeBPair: { id: string; password: string };
}

/** The panel can send these events. */
export interface Sent {
  back: undefined;
  push: unknown;
  /** The link is a complete URL. */
  link: string;
  geofence: { ids: string[]; transition: "ENTER" | "EXIT"; since?: number };
  androidTask: { name: string; data?: unknown };
}

type Listener = (value: never) => void;

const KEPT = 2000;

const records: PhoneRecord[] = [];
const situation: Partial<Situation> = {};
const listeners = new Map<string, Set<Listener>>();

function listen(topic: string, listener: Listener): () => void {
  const those = listeners.get(topic) ?? new Set<Listener>();
  listeners.set(topic, those.add(listener));
  return () => void those.delete(listener);
}

function tell(topic: string, value: unknown) {
  // As on a phone, who begins to listen because of this news doesn't hear it.
  const present = [...(listeners.get(topic) ?? [])];
  for (const listener of present) listener(value as never);
}

export function record(facility: string, name: string, data: unknown = null): void {
  const entry = { facility, name, data };
  records.push(entry);
  if (records.length > KEPT) records.shift();
  tell("record", entry);
}

/**
 * Records an operation that a phone may refuse, and rejects if the panel lists its facility under `refusals`.
 */
export async function perform(facility: string, name: string, data: unknown = null): Promise<void> {
  record(facility, name, data);
  if (situation.refusals?.includes(facility)) throw new Error(`${facility} refused ${name}`);
}

export const given = <Name extends keyof Situation>(name: Name): Situation[Name] | undefined =>
  situation[name];

export const onSet = <Name extends keyof Situation>(
  name: Name,
  listener: (value: Situation[Name] | undefined) => void,
) => listen(`set ${name}`, listener);

export const onSend = <Name extends keyof Sent>(name: Name, listener: (value: Sent[Name]) => void) =>
  listen(`send ${name}`, listener);

export function set<Name extends keyof Situation>(name: Name, value: Situation[Name] | undefined): void {
  situation[name] = value ?? undefined;
  tell(`set ${name}`, situation[name]);
}

export function send<Name extends keyof Sent>(name: Name, value: Sent[Name]): void {
  tell(`send ${name}`, value);
}

/** Tests and the simulator's panel drive the phone through this. */
const phoneControl = { records, set, send };

declare global {
  var __phone: typeof phoneControl | undefined;
}

globalThis.__phone = phoneControl;
if (globalThis.document)
  connectPanel({ ...phoneControl, onRecord: (tellPanel) => listen("record", tellPanel) });
