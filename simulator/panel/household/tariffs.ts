import type { JsonObject } from "@/model/json";

import type { Simulator } from "../../server/simulator";
import { energyAutomations, priceNotifications } from "../../world/samples";
import type { Changes } from "./changes";

function firstHome({ world }: Simulator) {
  const [home] = world.homesOf(world.owner);
  if (!home) throw new Error("The household has no home");
  return home;
}

/** Each automation is listed like this before anybody has saved it. */
const UNSAVED: Record<string, JsonObject | undefined> = {
  jepx_sem: { trigger: {}, actions: [] },
  ecocute: { is_saved: false },
  storage_battery: { is_saved: false, is_active: false },
};

/** These changes apply to the first home. */
export const tariffChanges: Changes = {
  /** `{today?, tomorrow?}` gives each day 48 prices, one price for all half hours, or null for unpublished. */
  marketPrices(simulator, value) {
    const days = Object.entries(value as JsonObject).map(([day, prices]) => [
      day,
      typeof prices === "number" ? Array.from({ length: 48 }, () => prices) : prices,
    ]);
    firstHome(simulator).marketPrices = Object.fromEntries(days);
  },

  /** The energy automations turn back into their entry cards. */
  forgetEnergyAutomations(simulator) {
    for (const entry of firstHome(simulator).energyAutomations) {
      const type = entry.type as string;
      entry[type] = { ...(entry[type] as JsonObject), ...structuredClone(UNSAVED[type]) };
    }
  },

  /** Gives the home the price notifications, and the air conditioners' automation as an entry card. */
  offerMarketAutomations(simulator) {
    const home = firstHome(simulator);
    const jepx_sem = { ...energyAutomations.jepx_sem.jepx_sem, ...UNSAVED.jepx_sem, home: home.id };
    home.priceNotifications = structuredClone(priceNotifications);
    home.energyAutomations = [
      structuredClone({ type: "jepx_sem", jepx_sem }),
      ...home.energyAutomations.filter(({ type }) => type !== "jepx_sem"),
    ];
  },

  /** Sets the home's supply area, where 0 means none. */
  electricityArea(simulator, value) {
    firstHome(simulator).area = Number(value);
  },

  /** Afterwards no air conditioner has ever used Auto Eco. */
  forgetAutoEco(simulator) {
    for (const { type, payload } of firstHome(simulator).controls) {
      if (type === "appliance") delete payload.auto_sem;
    }
  },

  /** Shows the banner of a demand-response period to all who take part. The empty text ends the period. */
  demandResponse(simulator, label) {
    for (const { type, payload } of firstHome(simulator).controls) {
      if (type !== "appliance") continue;
      const mode = (payload.aircon_smart_eco_mode ?? payload.battery_smart_eco_mode) as
        | JsonObject
        | undefined;
      if (mode) mode.active_label = mode.enabled ? label : "";
    }
  },
};
