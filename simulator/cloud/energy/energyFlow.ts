/*
 * Samples a hub's live power once and delivers it in two ways. The battery's watts go straight
 * into the reply, while the readings of other equipment go out as events through `tell`. Both
 * carry the same time and come from the same sample, so they agree with each other.
 */
import type { JsonObject } from "@/model/json";

import { equipmentOf, livePowerAt, type Power } from "../../world/energy";
import { appliancesOf, newId } from "../../world/world";
import { deviceOf } from "../access";
import { type Call, tell } from "../operation";
import { now } from "./energyReport";

const REPORTS_AFTER = 60;

/**
 * For each appliance type, the state property that carries its reading and the flow it is taken
 * from. A type without an entry sends no event.
 */
const READINGS: Record<string, [property: string, flow: keyof Power]> = {
  EL_SMART_METER: ["measured_instantaneous", "grid"],
  EL_SOLAR_POWER: ["measured_instantaneous", "solar"],
  EL_FUEL_CELL: ["instantaneous_electric_power_of_generation", "fuelCell"],
  EL_EVCD: ["measured_instantaneous_charging_discharging_electric_energy", "car"],
};

/** The reply tells the battery's power; the hub then reads its other equipment and reports on the event stream. */
export function energyFlow(call: Call, id: string): JsonObject {
  const { home } = deviceOf(call, id);
  const equipment = equipmentOf(home, id);
  const power = livePowerAt(now(), equipment);
  // Flows are in kW and the readings in whole watts: 0.4567 becomes 457.
  const watts = (flow: keyof Power) => Math.round(power[flow] * 1000);
  const created_at = new Date().toISOString();

  for (const appliance of appliancesOf(home)) {
    const { device, type } = appliance;
    const reading = READINGS[type];
    // Skips appliances without a reading, those of the home's other devices, and those whose
    // device is offline.
    if (!reading || device.id !== id || !device.online) continue;
    const state = { [reading[0]]: watts(reading[1]) };
    tell(
      call,
      { type: "el.get.res", created_at, device, appliance, event_id: newId(), state },
      REPORTS_AFTER,
    );
  }
  return equipment.battery ? { storage_battery: { watts: watts("battery"), created_at } } : {};
}
