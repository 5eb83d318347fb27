// These stand-ins play the position, the geofences, and the tasks that the system starts for them.
import type { LocationRegion } from "expo-location";

import { ask, device, os, toResponse } from "../device";
import { done, emit, playExpoModule } from "../play";

const TASK_EVENT = "TaskManager.executeTask";

let watching: { taskName: string; regions: LocationRegion[] } | undefined;

const position = async () => ({ coords: { ...device.position, accuracy: 10 }, timestamp: Date.now() });

function isInside({ latitude, longitude, radius }: LocationRegion): boolean {
  const north = device.position.latitude - latitude;
  const east = (device.position.longitude - longitude) * Math.cos((latitude * Math.PI) / 180);
  return Math.hypot(north, east) * 111_200 <= radius;
}

const running = new Map<string, () => void>();
let events = 0;

const UNKNOWN = 0;
const INSIDE = 1;
const OUTSIDE = 2;

/** Resolves when the application has told the system that the task is over. */
const report = (region: LocationRegion, state = isInside(region) ? INSIDE : OUTSIDE) =>
  new Promise<void>((resolve) => {
    const eventId = String((events += 1));
    running.set(eventId, resolve);
    emit("ExpoTaskManager", TASK_EVENT, {
      // An iPhone that can't tell its position reports an exit, too.
      data: { eventType: state === INSIDE ? 1 : 2, region: { ...region, state } },
      executionInfo: { eventId, taskName: watching?.taskName },
    });
  });

export const watchedRegions = () => watching?.regions ?? [];

/** Both systems report whether the phone is inside a geofence when it is registered, and after a restart. */
export const reportAllSides = () => Promise.all(watchedRegions().map((region) => report(region)));

export const losePosition = () => Promise.all(watchedRegions().map((region) => report(region, UNKNOWN)));

/** Carries the phone to a place, across the geofences on the way. */
export async function moveTo({ latitude, longitude }: typeof device.position): Promise<void> {
  const before = watchedRegions().map(isInside);
  device.position = { latitude, longitude };
  await Promise.all(
    watchedRegions()
      .filter((region, index) => isInside(region) !== before[index])
      .map((region) => report(region)),
  );
}

function requireBackgroundLocation(): void {
  if (device.permissions.backgroundLocation !== "granted")
    throw new Error("Not authorized to use background location services");
}

playExpoModule("ExpoLocation", {
  hasServicesEnabledAsync: async () => true,
  getProviderStatusAsync: async () => ({
    locationServicesEnabled: true,
    gpsAvailable: true,
    networkAvailable: true,
  }),
  enableNetworkProviderAsync: done,
  getForegroundPermissionsAsync: async () => toResponse(device.permissions.location),
  requestForegroundPermissionsAsync: async () => toResponse(ask("location")),
  getBackgroundPermissionsAsync: async () => toResponse(device.permissions.backgroundLocation),
  requestBackgroundPermissionsAsync: async () => toResponse(ask("backgroundLocation")),
  getCurrentPositionAsync: position,
  getLastKnownPositionAsync: position,
  watchPositionImplAsync: done,
  removeWatchAsync: done,
  geocodeAsync: async () => [],
  reverseGeocodeAsync: async () => [],
  async startGeofencingAsync(taskName: string, { regions }: { regions: LocationRegion[] }) {
    requireBackgroundLocation();
    watching = { taskName, regions };
    void reportAllSides();
  },
  async stopGeofencingAsync() {
    if (os === "android") requireBackgroundLocation();
    watching = undefined;
  },
});

playExpoModule("ExpoTaskManager", {
  EVENT_NAME: TASK_EVENT,
  isTaskRegisteredAsync: async (name: string) => watching?.taskName === name,
  notifyTaskFinishedAsync: async (_: string, { eventId }: { eventId: string }) => running.get(eventId)?.(),
});
