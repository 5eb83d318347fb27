import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import { EchonetLiteApplianceTypeHelper, type MeasuredApplianceType } from "@/model/echonetLite";
import { toNumber } from "@/model/json";
import type { EchonetLiteSliceState, RootState } from "@/store/rootState";
import { echonetliteAppliancesForEnergy } from "@/store/selectors";

/** The values are in watts. The meter is positive while the home buys, the battery and the car while they charge. */
export interface LivePower {
  home?: number;
  grid?: number;
  solar?: number;
  fuelCell?: number;
  battery?: number;
  evcd?: number;
}

type Measurer = { id: string; type: string; device: { id: string } };

/** These measure themselves, whereas a hub reports its batteries together. */
export type SelfMeasuringType = Exclude<MeasuredApplianceType, "EL_STORAGE_BATTERY">;

type Reading = [flow: keyof LivePower, property: string];

const READINGS: Partial<Record<string, Reading>> = {
  EL_SMART_METER: ["grid", "measured_instantaneous"],
  EL_SOLAR_POWER: ["solar", "measured_instantaneous"],
  EL_FUEL_CELL: ["fuelCell", "instantaneous_electric_power_of_generation"],
  EL_EVCD: ["evcd", "measured_instantaneous_charging_discharging_electric_energy"],
} satisfies Record<SelfMeasuringType, Reading>;

/** A group is replaced by its members. */
const filterEchonetLiteAppliances = (list: (ApplianceBase | ApplianceGroupBase)[]): ApplianceBase[] =>
  list
    .flatMap((entry) => (entry.type === "EL_ENE_FARM" ? entry.appliances : [entry]))
    .filter(({ type }) => EchonetLiteApplianceTypeHelper.isEchonetLiteAppliance(type));

/** Nothing measures the home itself: it uses what comes in and isn't stored. All parts must be known. */
function homePower({ solar = 0, fuelCell = 0, battery = 0, evcd = 0, grid = 0 }: LivePower) {
  const isKnown = [solar, fuelCell, battery, evcd, grid].some((watts) => watts !== 0);
  return isKnown ? Math.max(0, solar + fuelCell - battery - evcd + grid) : undefined;
}

export function sumMeasuredInstantaneous(live: EchonetLiteSliceState, appliances: Measurer[]): LivePower {
  const power: LivePower = {};
  let isAnySilent = false;
  for (const { id, type, device } of appliances) {
    if (type === "EL_STORAGE_BATTERY") {
      // All batteries of a hub share the one value that the hub reports.
      power.battery = live.energyFlow[device.id]?.storageBattery?.watts;
      isAnySilent ||= power.battery === undefined;
    }
    const reading = READINGS[type];
    if (!reading) continue;
    const [flow, property] = reading;
    const state = live.stateResponse[id]?.state;
    if (state?.type === type) power[flow] = (power[flow] ?? 0) + (toNumber(state[property]) ?? 0);
    else isAnySilent = true;
  }
  return isAnySilent ? power : { ...power, home: homePower(power) };
}

export const selectHubAppliances = (state: RootState, deviceId: string): ApplianceBase[] =>
  filterEchonetLiteAppliances(echonetliteAppliancesForEnergy(state, state.account.home?.id)).filter(
    ({ device }) => device.id === deviceId,
  );

/** The result is a new record each time; compare it with `shallowEqual`. */
export const selectEnergyFlow = (state: RootState, deviceId: string): LivePower =>
  sumMeasuredInstantaneous(state.echonetLite, selectHubAppliances(state, deviceId));
