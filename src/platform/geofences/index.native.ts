import * as Location from "expo-location";
import * as TaskManager from "expo-task-manager";

import { appState } from "../appState";
import { clock } from "../clock";
import { inTurn } from "../inTurn";
import { storage } from "../storage";
import type { Geofence, Geofences, GeofenceTransition, LocationAuthorization } from "./contract";

export type { Geofence, GeofenceTransition, LocationAuthorization } from "./contract";

const TASK = "geofences";
const STORED = "geofences";

type Side = GeofenceTransition["transition"];

/** Each geofence is stored with the side of it on which the phone was last seen. */
interface Watched {
  geofence: Geofence;
  side?: Side;
  /** The phone came to this side at this time, and the application has not dealt with that yet. */
  untoldSince?: number;
}

interface GeofencingEvent {
  eventType: Location.GeofencingEventType;
  region: Location.LocationRegion;
}

/** The system takes the whole list at every change, so two changes must not overlap. */
const run = inTurn();

async function read(): Promise<Watched[]> {
  // The stored list can outlive the system's own, for example when a backup is restored to a new phone.
  if (!(await TaskManager.isTaskRegisteredAsync(TASK))) return [];
  return JSON.parse((await storage.getItem(STORED)) ?? "[]") as Watched[];
}

const write = (list: Watched[]) => storage.setItem(STORED, JSON.stringify(list));

/**
 * The system reports both entries and exits, whatever the geofence asks for, so that the side is always
 * known.
 */
const toRegion = ({ identifier, latitude, longitude, radius }: Geofence): Location.LocationRegion => ({
  identifier,
  latitude,
  longitude,
  radius,
});

const toRegions = (list: Watched[]) => list.map(({ geofence }) => toRegion(geofence));
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

const change = (edit: (list: Watched[]) => Watched[]) =>
  run(async () => {
    const before = await read();
    const after = edit(before);
    if (after.length === before.length && after.every((watched) => before.includes(watched))) return;
    const changed = after.length
      ? Location.startGeofencingAsync(TASK, toRegions(after))
      : Location.stopGeofencingAsync(TASK);
    await changed.catch((failure) => {
      // Without the permission the system refuses removals, too. A geofence that isn't listed here is ignored.
      if (after.length >= before.length) throw failure;
    });
    await write(after);
  });

const without = (list: Watched[], identifiers: string[]) =>
  list.filter(({ geofence }) => !identifiers.includes(geofence.identifier));

function add(list: Watched[], added: Geofence[]): Watched[] {
  // A circle that was moved or resized forgets its side, since a change of side would not be a real crossing.
  const knownAs = (circle: Geofence) =>
    list.find(({ geofence }) => isSame(toRegion(geofence), toRegion(circle)));
  const identifiers = added.map(({ identifier }) => identifier);
  return [...without(list, identifiers), ...added.map((geofence) => ({ ...knownAs(geofence), geofence }))];
}

const replace = (list: Watched[], known: Watched, changes: Partial<Watched>) =>
  write(list.map((watched) => (watched === known ? { ...known, ...changes } : watched)));

/**
 * The library reports the side of every circle whenever it registers them: at each change, and whenever the process
 * starts. Only a report that differs from the one before is a crossing. Returns the time of a crossing that the
 * application has to deal with, which is an earlier one if that is still untold.
 */
const takeCrossing = (identifier: string, side: Side, now: number) =>
  run(async () => {
    const list = await read();
    const known = list.find(({ geofence }) => geofence.identifier === identifier);
    if (!known || known.side === side) return known?.untoldSince;
    const { notifyOnEntry, notifyOnExit } = known.geofence;
    const isWanted = known.side !== undefined && (side === "ENTER" ? notifyOnEntry : notifyOnExit);
    const untoldSince = isWanted ? now : undefined;
    await replace(list, known, { side, untoldSince });
    return untoldSince;
  });

const markTold = (identifier: string, since: number) =>
  run(async () => {
    const list = await read();
    const told = list.find((one) => one.geofence.identifier === identifier && one.untoldSince === since);
    if (told) await replace(list, told, { untoldSince: undefined });
  });

/** The application is dealing with these crossings, so a report that repeats one brings nothing new. */
const atWork = new Set<string>();

/**
 * The application has dealt with these since it was last opened. One that failed waits for the next opening, since a
 * failure can cause a refresh, at which Android registers and reports everything anew.
 */
const over = new Set<string>();

async function report(
  identifier: string,
  transition: Side,
  notify: (crossing: GeofenceTransition) => Promise<void>,
): Promise<void> {
  const now = clock.now();
  const since = await takeCrossing(identifier, transition, now);
  const crossing = `${identifier} ${since}`;
  if (since === undefined || atWork.has(crossing) || over.has(crossing)) return;
  atWork.add(crossing);
  try {
    await notify({ ids: [identifier], transition, ...(since !== now && { since }) });
    await markTold(identifier, since);
  } finally {
    atWork.delete(crossing);
    over.add(crossing);
  }
}

/** The phone may have crossed back unnoticed, so the system is asked for all sides anew. */
const askForUntold = () =>
  run(async () => {
    const list = await read();
    if (list.some(({ untoldSince }) => untoldSince))
      await Location.startGeofencingAsync(TASK, toRegions(list));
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
  addGeofenceList: (added) => change((list) => add(list, added)),
  removeGeofenceList: (identifiers) => change((list) => without(list, identifiers)),
  getGeofences: () => run(async () => (await read()).map(({ geofence }) => geofence)),
  onTransition(notify) {
    TaskManager.defineTask<GeofencingEvent>(TASK, async ({ data, error }) => {
      if (error) throw new Error(error.message);
      // An iPhone that can't tell its position reports an exit.
      if (data.region.state === Location.GeofencingRegionState.Unknown) return;
      const identifier = data.region.identifier ?? "";
      const transition = data.eventType === Location.GeofencingEventType.Enter ? "ENTER" : "EXIT";
      await report(identifier, transition, notify);
    });
    appState.subscribe((state) => {
      if (state !== "active") return;
      over.clear();
      // Without the permission the system refuses, and the next opening is another chance.
      askForUntold().catch(() => {});
    });
  },
};
