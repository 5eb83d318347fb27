import type { Automation } from "@/model/automation";
import type { Home, User } from "@/model/home";

/** Actions need these services from layers above the store. */
export interface Services {
  /** Refreshes the account in the same way as the start-up does. After a failure the user can try again. */
  prepareAccountData(): Promise<void>;
  energyGraphUIFetch(
    deviceId: string,
    periodicity: "HOURLY",
    day: string,
    options: { force: boolean },
  ): Promise<void>;
  fetchTodaysHomeEnergy(): Promise<void>;
  /** Resolves with the same automations, except that those the phone may not watch are made inactive. */
  syncGeofences(automations: Automation[], homes: Home[], user: Partial<User>): Promise<Automation[]>;
  /** Registers the geofence of the user's active location automation; rejects with `UpdateGeofenceFailError`. */
  updateGeofence(automation: Automation, user: Partial<User> | undefined): Promise<void>;
  removeGeofence(identifier: string): Promise<void>;
  getGeofences(): Promise<{ identifier: string }[]>;
  now(): Date;
}

let current = new Proxy({} as Services, {
  get(_, name) {
    throw new Error(`an action needs "${String(name)}" before setServices has been called`);
  },
});

/** `app/` calls this once, before anything is dispatched. */
export function setServices(services: Services): void {
  current = services;
}

export const services = (): Services => current;
