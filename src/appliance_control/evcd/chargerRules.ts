/*
 * Derives what the EV charger's screen offers and shows from the connection status and two battery
 * values. The status decides first: unless it allows control, the battery values aren't read into
 * the result, and placeholders take their place.
 */
import { toText } from "@/model/json";

import { storedEnergy } from "../battery/batteryRules";
import { type Properties, toQuantity } from "../echonet/properties";

export const CONNECTION = "vehicle_connection_and_chargeable_dischargeable_status";

/**
 * Statuses are compared whole, so one that isn't listed leaves the charger uncontrollable.
 */
const LOCKED_TO_A_VEHICLE = [
  "not_chargeable_not_dischargeable",
  "chargeable_not_dischargeable",
  "not_chargeable_dischargeable",
  "chargeable_dischargeable",
];

/** Turns an EV charger's properties into what its screen shows. While it is busy, its values count as unknown. */
export function readCharger(properties: Properties, isBusy = false) {
  const status = toText(properties[CONNECTION]) ?? "";
  const controllable = !isBusy && LOCKED_TO_A_VEHICLE.includes(status);
  const level = properties.remaining_stored_electricity_vehicle_mounted_battery;
  // Without a vehicle there is no level at all, even while busy; otherwise an unknown level counts
  // as 0.
  const levelWithoutVehicle = status === "not_connected" ? undefined : 0;
  return {
    controllable,
    needsLock: status.includes("undetermined") || status.includes("not_connected"),
    percent: controllable ? toQuantity(level) : levelWithoutVehicle,
    kWh: controllable ? storedEnergy(properties.used_capacity_vehicle_mounted_battery1, level) : "-",
  };
}
