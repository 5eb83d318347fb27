/*
 * Answers permission questions by two routes: on iOS each name goes to `readIosLocation`, which
 * uses expo-location, and on Android to React Native's `PermissionsAndroid`. Checking and asking
 * share the iOS route and differ only in its `ask` argument. One flag in storage outlives the
 * process and tells later calls that "always" has been requested.
 */
import * as Location from "expo-location";
import { PermissionsAndroid, type Permission } from "react-native";

import { phone } from "../phone";
import { storage } from "../storage";
import type { PermissionName, PermissionRationale, Permissions, PermissionStatus } from "./contract";

export type { PermissionName, PermissionRationale, PermissionStatus };

const ANSWERS = { granted: "granted", denied: "denied", never_ask_again: "blocked" } as const;

const onAndroid = (name: PermissionName) => `android.permission.${name}` as Permission;

/**
 * A refusal with `canAskAgain` true gives "denied"; with it false, "blocked".
 */
const toStatus = ({ granted, canAskAgain }: Location.PermissionResponse): PermissionStatus =>
  granted ? "granted" : canAskAgain ? "denied" : "blocked";

const ASKED = "askedForLocationAlways";

/**
 * Any name but "LOCATION_WHEN_IN_USE" takes the longer path to "always".
 */
async function readIosLocation(name: PermissionName, ask: boolean): Promise<PermissionStatus> {
  if (!(await Location.hasServicesEnabledAsync())) return "unavailable";
  const before = await Location.getForegroundPermissionsAsync();
  // `before` keeps the state from ahead of this dialog. If the user grants "while in use" only
  // now, the flag's test below is skipped and "always" is still requested.
  const inUse = ask && !before.granted ? await Location.requestForegroundPermissionsAsync() : before;
  // iOS grants "always" only to an application that already has "while in use".
  if (name === "LOCATION_WHEN_IN_USE" || !inUse.granted) return toStatus(inUse);
  const always = await Location.getBackgroundPermissionsAsync();
  if (always.granted) return "granted";
  // It asks for "always" only once, and the library forgets at each launch that it did.
  if (before.granted && (await storage.getItem(ASKED))) return "blocked";
  // A mere check ends here, so it opens no dialog and leaves the flag alone.
  if (!ask) return toStatus(always);
  await storage.setItem(ASKED, "yes");
  return toStatus(await Location.requestBackgroundPermissionsAsync());
}

async function check(name: PermissionName): Promise<PermissionStatus> {
  if (phone.os === "ios") return readIosLocation(name, false);
  // Android reports "blocked" only in answer to a request.
  return (await PermissionsAndroid.check(onAndroid(name))) ? "granted" : "denied";
}

async function request(name: PermissionName, rationale?: PermissionRationale): Promise<PermissionStatus> {
  if (phone.os === "ios") return readIosLocation(name, true);
  return ANSWERS[await PermissionsAndroid.request(onAndroid(name), rationale)];
}

async function readEach<Name extends PermissionName>(
  names: Name[],
  read: (name: Name) => Promise<PermissionStatus>,
): Promise<Record<Name, PermissionStatus>> {
  const statuses = {} as Record<Name, PermissionStatus>;
  // Reading in turn matters on iOS, where a read may open a dialog and the next one depends on its
  // answer.
  for (const name of names) statuses[name] = await read(name);
  return statuses;
}

export const permissions: Permissions = {
  check,
  checkMultiple: (names) => readEach(names, check),
  request,
  async requestMultiple(names) {
    if (phone.os === "ios") return readEach(names, (name) => request(name));
    const answers = await PermissionsAndroid.requestMultiple(names.map(onAndroid));
    // The dialogs are over by now; this only looks up each answer under Android's full name.
    return readEach(names, async (name) => ANSWERS[answers[onAndroid(name)]]);
  },
  async locationAccuracy() {
    const { ios } = await Location.getForegroundPermissionsAsync();
    return ios?.accuracy ?? "full";
  },
  isLocationEnabled: () => Location.hasServicesEnabledAsync(),
  async isLocationAccuracyEnabled() {
    const { networkAvailable } = await Location.getProviderStatusAsync();
    // Only an explicit false counts as off; a missing value counts as on.
    return networkAvailable !== false;
  },
};
