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
  /** `{today?, tomorrow?}`: 48 prices or one for all half hours, or null while they are not published. */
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

  /** The supply area; 0 is none. */
  electricityArea(simulator, value) {
    firstHome(simulator).area = Number(value);
  },

  /** No air conditioner has ever used Auto Eco. */
  forgetAutoEco(simulator) {
    for (const { type, payload } of firstHome(simulator).controls) {
      if (type === "appliance") delete payload.auto_sem;
    }
  },

  /** The banner of a demand-response period for all who take part; the empty text ends the period. */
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
