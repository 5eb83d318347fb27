import { permissions } from "../permissions";
import { onSend, perform } from "../recorder";
import type { Geofence, Geofences, LocationAuthorization } from "./contract";

export type { Geofence, GeofenceTransition, LocationAuthorization } from "./contract";

const registered = new Map<string, Geofence>();

async function readAuthorization(): Promise<LocationAuthorization> {
  if ((await permissions.check("LOCATION_ALWAYS")) === "granted") return "authorizedAlways";
  const status = await permissions.check("LOCATION_WHEN_IN_USE");
  return status === "granted" ? "authorizedWhenInUse" : status === "denied" ? "notDetermined" : "denied";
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
    onSend("geofence", (transition) => {
      run(transition).catch((error: Error) => console.error("The geofence task failed:", error.name));
    });
  },
};
