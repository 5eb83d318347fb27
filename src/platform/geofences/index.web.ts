import { permissions } from "../permissions";
import { metresBetween, onMove, type Place } from "../position/place.web";
import { onSend, perform } from "../recorder";
import type { Geofence, Geofences, GeofenceTransition, LocationAuthorization } from "./contract";

export type { Geofence, GeofenceTransition, LocationAuthorization } from "./contract";

const registered = new Map<string, Geofence>();

async function readAuthorization(): Promise<LocationAuthorization> {
  if ((await permissions.check("LOCATION_ALWAYS")) === "granted") return "authorizedAlways";
  const status = await permissions.check("LOCATION_WHEN_IN_USE");
  return status === "granted" ? "authorizedWhenInUse" : status === "denied" ? "notDetermined" : "denied";
}

const isInside = (place: Place, geofence: Geofence) => metresBetween(place, geofence) < geofence.radius;

/** Between two places a phone reports first the geofences that it has left, then those it has entered. */
function crossings(from: Place, to: Place): GeofenceTransition[] {
  const crossed = [...registered.values()].filter((fence) => isInside(from, fence) !== isInside(to, fence));
  const left = crossed.filter((fence) => fence.notifyOnExit && isInside(from, fence));
  const entered = crossed.filter((fence) => fence.notifyOnEntry && isInside(to, fence));
  const transitions: GeofenceTransition[] = [
    { ids: left.map(({ identifier }) => identifier), transition: "EXIT" },
    { ids: entered.map(({ identifier }) => identifier), transition: "ENTER" },
  ];
  return transitions.filter(({ ids }) => ids.length > 0);
}

export const geofences: Geofences = {
  ready: async () => ({ status: await readAuthorization() }),
  async startGeofences() {
    const answer = await permissions.request("LOCATION_WHEN_IN_USE");
    return { trackingMode: answer === "granted" ? "geofence" : "none" };
  },
  async addGeofenceList(geofences) {
    await perform("geofences", "addGeofenceList", geofences);
    for (const geofence of geofences) registered.set(geofence.identifier, geofence);
  },
  async removeGeofenceList(identifiers) {
    await perform("geofences", "removeGeofenceList", identifiers);
    for (const identifier of identifiers) registered.delete(identifier);
  },
  getGeofences: async () => [...registered.values()],
  onTransition(run) {
    const report = (transition: GeofenceTransition) => {
      run(transition).catch((error: Error) => console.error("The geofence task failed:", error.name));
    };
    onSend("geofence", report);
    onMove((from, to) => crossings(from, to).forEach(report));
  },
};
