import { describeError } from "@/api/errors";
import type { Automation } from "@/model/automation";
import type { Home, User } from "@/model/home";
import { crashReporter } from "@/platform/crashReporter";
import { type Geofence, geofences } from "@/platform/geofences";
import { phone } from "@/platform/phone";
import { toFormError } from "@/store/actions/failures";
import { checkLocationPermissionOnDevice } from "@/store/permissions/locationCheck";

import { hasHomeLocationPermission } from "./places";
import { GeofenceClient, makeGeofenceWithAutomation, makeGeofenceWithHome } from "./register";

/** A wish says what the phone should watch under an identifier, or nothing when the geofence should be absent. */
interface Wish {
  kind: "solo" | "home";
  identifier: string;
  geofence?: Geofence;
}

const makeGeofenceWithSharedHome = (home: Home | undefined, user: Partial<User>) =>
  home && hasHomeLocationPermission(home, user) ? makeGeofenceWithHome(home) : undefined;

function wishesOf(automations: Automation[], homes: Home[], user: Partial<User>): Wish[] {
  const solo = automations.flatMap((automation): Wish[] => {
    const geofence = makeGeofenceWithAutomation(automation);
    if (!geofence) return [];
    return [{ kind: "solo", identifier: geofence.identifier, ...(automation.isActive && { geofence }) }];
  });
  const shared = homes.map((home): Wish => ({
    kind: "home",
    identifier: home.id,
    geofence: makeGeofenceWithSharedHome(home, user),
  }));
  return [...solo, ...shared];
}

/**
 * Only an automation that waits for this user is a reason to ask for the location. Without the permission the
 * automations with a place of their own count as off. The cloud is not told.
 */
async function asPermitted(
  automations: Automation[],
  homes: Home[],
  user: Partial<User>,
): Promise<Automation[]> {
  const geofenceOf = (automation: Automation) =>
    makeGeofenceWithAutomation(automation) ??
    makeGeofenceWithSharedHome(
      homes.find(({ id }) => id === automation.home),
      user,
    );
  const isWaiting = automations.some((one) => one.activeGeoAutomation() && geofenceOf(one));
  if (!isWaiting || (await checkLocationPermissionOnDevice("always", {}, false))) return automations;
  return automations.map((automation) =>
    automation.isActive && makeGeofenceWithAutomation(automation)
      ? automation.with({ isActive: false })
      : automation,
  );
}

/** Android gets all geofences every time, since it forgets them without telling. */
async function syncOnAndroid(wishes: Wish[]): Promise<void> {
  const added = wishes.flatMap(({ geofence }) => geofence ?? []);
  const removed = wishes.filter(({ geofence }) => !geofence).map(({ identifier }) => identifier);
  // The log gets the identifiers alone: the places are where the user lives and works.
  const log = (complaint: string, identifiers: string[]) => (error: unknown) =>
    console.log(complaint, identifiers, describeError(error));
  const addedIds = added.map(({ identifier }) => identifier);
  if (added.length) await geofences.addGeofenceList(added).catch(log("failed to add geofence:", addedIds));
  if (removed.length)
    await geofences.removeGeofenceList(removed).catch(log("failed to remove geofence:", removed));
}

const reportOnIOS = (step: string) => (error: unknown) =>
  void crashReporter.captureMessage(`[iOS sync geofence] ${step} failed: ${describeError(error)}`);

const COMPARED = ["latitude", "longitude", "radius", "notifyOnEntry", "notifyOnExit"] as const;

async function syncOnIOS(wishes: Wish[], registered: Geofence[]): Promise<void> {
  for (const { kind, identifier, geofence } of wishes) {
    const watched = registered.find((fence) => fence.identifier === identifier);
    // A place may have been moved on another phone, so a matching identifier is not enough.
    if (geofence && COMPARED.some((key) => watched?.[key] !== geofence[key]))
      await GeofenceClient.addGeofence(geofence).catch(reportOnIOS(kind));
    if (!geofence && watched) await GeofenceClient.removeGeofence(identifier).catch(reportOnIOS(kind));
  }
  for (const { identifier } of registered)
    if (!wishes.some((wish) => wish.identifier === identifier))
      await GeofenceClient.removeGeofence(identifier).catch(reportOnIOS("remove zombies"));
}

async function readIOS(...wanted: Parameters<typeof asPermitted>) {
  try {
    return { registered: await GeofenceClient.getGeofences(), permitted: await asPermitted(...wanted) };
  } catch (error) {
    reportOnIOS("get device geofence")(error);
    throw toFormError(error);
  }
}

/**
 * Makes the phone watch the places that the automations and homes need. In the returned automations, those
 * that lack the location permission are switched off.
 */
export async function syncGeofences(
  automations: Automation[],
  homes: Home[],
  user: Partial<User>,
): Promise<Automation[]> {
  if (phone.os === "ios") {
    const { registered, permitted } = await readIOS(automations, homes, user);
    await syncOnIOS(wishesOf(permitted, homes, user), registered);
    return permitted;
  }
  const permitted = await asPermitted(automations, homes, user);
  await syncOnAndroid(wishesOf(permitted, homes, user));
  return permitted;
}
