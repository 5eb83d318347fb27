import * as Location from "expo-location";
import * as TaskManager from "expo-task-manager";

import { inTurn } from "../inTurn";
import type { Geofence, Geofences, LocationAuthorization } from "./contract";

export type { Geofence, GeofenceTransition, LocationAuthorization } from "./contract";

const TASK = "geofences";

interface GeofencingEvent {
  eventType: Location.GeofencingEventType;
  region: Location.LocationRegion;
}

/** The system takes the whole list at every change, so two changes must not overlap. */
const run = inTurn();

async function readRegions(): Promise<Location.LocationRegion[]> {
  if (!(await TaskManager.isTaskRegisteredAsync(TASK))) return [];
  const options = await TaskManager.getTaskOptionsAsync<{ regions?: Location.LocationRegion[] }>(TASK);
  return options?.regions ?? [];
}

const toGeofence = (region: Location.LocationRegion): Geofence => ({
  identifier: region.identifier ?? "",
  radius: region.radius,
  latitude: region.latitude,
  longitude: region.longitude,
  notifyOnEntry: region.notifyOnEnter ?? true,
  notifyOnExit: region.notifyOnExit ?? true,
});

const toRegion = ({ notifyOnEntry, ...geofence }: Geofence): Location.LocationRegion => ({
  identifier: geofence.identifier,
  radius: geofence.radius,
  latitude: geofence.latitude,
  longitude: geofence.longitude,
  notifyOnEnter: notifyOnEntry,
  notifyOnExit: geofence.notifyOnExit,
});

/** Takes out the records with these identifiers and puts the new ones in. */
const change = (identifiers: string[], added: Geofence[]) =>
  run(async () => {
    const registered = await readRegions();
    const kept = registered.filter(({ identifier }) => !identifiers.includes(identifier ?? ""));
    if (kept.length === registered.length && !added.length) return;
    const regions = [...kept, ...added.map(toRegion)];
    if (regions.length) await Location.startGeofencingAsync(TASK, regions);
    else await Location.stopGeofencingAsync(TASK);
  });

async function readAuthorization(): Promise<LocationAuthorization> {
  const { status, granted } = await Location.getForegroundPermissionsAsync();
  if (!granted) return status === "undetermined" ? "notDetermined" : "denied";
  const always = await Location.getBackgroundPermissionsAsync();
  return always.granted ? "authorizedAlways" : "authorizedWhenInUse";
}

export const geofences: Geofences = {
  ready: async () => ({ status: await readAuthorization() }),
  async startGeofences() {
    const { granted } = await Location.requestForegroundPermissionsAsync();
    return { trackingMode: granted ? "geofence" : "none" };
  },
  addGeofenceList: (added) =>
    change(
      added.map(({ identifier }) => identifier),
      added,
    ),
  removeGeofenceList: (identifiers) => change(identifiers, []),
  getGeofences: () => run(async () => (await readRegions()).map(toGeofence)),
  onTransition(notify) {
    TaskManager.defineTask<GeofencingEvent>(TASK, async ({ data, error }) => {
      if (error) throw new Error(error.message);
      const entered = data.eventType === Location.GeofencingEventType.Enter;
      await notify({ ids: [data.region.identifier ?? ""], transition: entered ? "ENTER" : "EXIT" });
    });
  },
};
