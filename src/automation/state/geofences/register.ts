import { describeError, UpdateGeofenceFailError } from "@/api/errors";
import { type Automation, concernsUser } from "@/model/automation";
import type { Home, User } from "@/model/home";
import { type Geofence, geofences } from "@/platform/geofences";
import { phone } from "@/platform/phone";

/** Handles the phone's geofences one at a time. Android needs no permission to start the client. */
export const GeofenceClient = {
  ready: (): ReturnType<typeof geofences.ready> =>
    phone.os === "ios" ? geofences.ready() : Promise.resolve({ status: "notDetermined" }),
  startGeofences: (): ReturnType<typeof geofences.startGeofences> =>
    phone.os === "ios" ? geofences.startGeofences() : Promise.resolve({ trackingMode: "geofence" }),
  addGeofence: (geofence: Geofence) => geofences.addGeofenceList([geofence]),
  removeGeofence: (identifier: string) => geofences.removeGeofenceList([identifier]),
  getGeofences: () => geofences.getGeofences(),
};

/** Only an automation with a place of its own has a geofence. Home-location triggers share that of the home. */
export function makeGeofenceWithAutomation({ triggers: [first] }: Automation): Geofence | undefined {
  if (first?.type !== "location_enter" && first?.type !== "location_exit") return undefined;
  const { identifier, radius, latitude, longitude } = first.trigger;
  const notifyOnEntry = first.type === "location_enter";
  return { identifier, radius, latitude, longitude, notifyOnEntry, notifyOnExit: !notifyOnEntry };
}

export function makeGeofenceWithHome({ id, location }: Pick<Home, "id" | "location">): Geofence | undefined {
  if (!location) return undefined;
  const { radius, latitude, longitude } = location;
  return { identifier: id, radius, latitude, longitude, notifyOnEntry: true, notifyOnExit: true };
}

async function register(geofence: Geofence | undefined): Promise<void> {
  try {
    if (geofence) await GeofenceClient.addGeofence(geofence);
  } catch (error) {
    console.log("error", describeError(error));
    throw new UpdateGeofenceFailError(error);
  }
}

/** This never removes a geofence; the synchronisation after the save does that. */
export async function updateGeofence(automation: Automation, user: Partial<User> | undefined): Promise<void> {
  console.log("update geofence");
  if (automation.activeGeoAutomation() && concernsUser(automation, user))
    await register(makeGeofenceWithAutomation(automation));
}

export async function updateHomeGeofence(home: Pick<Home, "id" | "location">): Promise<void> {
  console.log("update home geofence");
  await register(makeGeofenceWithHome(home));
}
