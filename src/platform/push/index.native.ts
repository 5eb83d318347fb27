/*
 * Connects push messages to Firebase. Each method first asks `messaging` for the service and gives
 * a harmless answer, such as an empty token, when the build has none. Messages from the foreground
 * and the background both pass through `deliver` to one shared set of listeners, which may be
 * filled before or after `start`.
 */
import * as Firebase from "@react-native-firebase/messaging";

import { hasFirebase } from "../firebase";
import { inTurn } from "../inTurn";
import { permissions } from "../permissions";
import { phone } from "../phone";
import { sayOnce } from "../sayOnce";
import type { Push } from "./contract";
import { makeRequest, needsPermission } from "./requestNotificationPermission";

/** Whoever logs in right after a logout must not get the token that is being deleted. */
const run = inTurn();

/**
 * A function added twice is held once, so its first removal ends it.
 */
const listeners = new Set<(message: unknown) => void>();

function messaging(): Firebase.Messaging | undefined {
  if (hasFirebase()) return Firebase.getMessaging();
  sayOnce("This build has no Firebase file: it gets no push messages.");
  return undefined;
}

async function deliver({ data }: Firebase.RemoteMessage): Promise<void> {
  // Data of `{ message: "update" }` reaches listeners as "update"; data without a `message` is
  // passed whole.
  for (const listener of listeners) listener(data?.message ?? data);
}

function toStatus(status: number): string {
  if (status === Firebase.AuthorizationStatus.NOT_DETERMINED) return "undetermined";
  // Any status but the two named counts as granted, a provisional one included.
  return status === Firebase.AuthorizationStatus.DENIED ? "denied" : "granted";
}

const native: Omit<Push, "requestNotificationPermission"> = {
  start() {
    const service = messaging();
    if (!service) return;
    Firebase.onMessage(service, deliver);
    Firebase.setBackgroundMessageHandler(service, deliver);
  },
  async getToken() {
    const service = messaging();
    return service ? run(() => Firebase.getToken(service)) : "";
  },
  async deleteToken() {
    const service = messaging();
    // This shares its queue with `getToken`, so the two run in the order of their calls.
    if (service) await run(() => Firebase.deleteToken(service));
  },
  onTokenRefresh(listener) {
    const service = messaging();
    return service ? Firebase.onTokenRefresh(service, listener) : () => {};
  },
  onMessage(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  async permissionStatus() {
    const service = messaging();
    return service ? toStatus(await Firebase.hasPermission(service)) : "unavailable";
  },
  async requestPermission(rationale) {
    const service = messaging();
    if (!service) return false;
    if (!needsPermission) return true;
    if (phone.os === "ios") return toStatus(await Firebase.requestPermission(service)) === "granted";
    return (await permissions.request("POST_NOTIFICATIONS", rationale)) === "granted";
  },
};

/**
 * `makeRequest` takes the methods out of the object, so they must not rely on `this`.
 */
export const push: Push = { ...native, requestNotificationPermission: makeRequest(native) };
