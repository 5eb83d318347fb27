/*
 * Builds the sample records of the household's energy appliances, from meters and batteries to the
 * Ene-Farm group. One helper turns a state map, the values that may be set and the display labels
 * into ECHONET Lite data, and it derives the readable list from the state, so those two cannot
 * drift apart. The records are module-level objects that share hub objects and are imported by the
 * energy automations and the index. The group at the end holds the exported fuel cell itself, but
 * a modified copy of the gas water heater.
 */
import type { EchonetLiteData, SmartEcoMode } from "@/model/appliance";
import type { JsonValue } from "@/model/json";

import type { Appliance, ApplianceGroup } from "../records";
import { devices } from "./devices";
import { namedModel } from "./namedModel";

/**
 * The outer keys are property names, the inner keys raw values, and the inner strings the texts
 * for people. For example, { operation_mode_setting: { standby: "Standby" } } ends up as
 * localize.properties.operation_mode_setting.enum.standby = { label: "Standby" }.
 */
type Labels = Record<string, Record<string, string>>;

/** Exactly the properties in the state are listed as readable. */
const echonetlite = (
  state: Record<string, JsonValue>,
  settable: Record<string, string[]> = {},
  labels: Labels = {},
): EchonetLiteData => ({
  state,
  get_properties: Object.fromEntries(Object.keys(state).map((name) => [name, {}])),
  set_properties: Object.fromEntries(
    Object.entries(settable).map(([name, values]) => [name, { enum: values }]),
  ),
  localize: {
    properties: Object.fromEntries(
      Object.entries(labels).map(([name, texts]) => [
        name,
        { enum: Object.fromEntries(Object.entries(texts).map(([value, label]) => [value, { label }])) },
      ]),
    ),
  },
});

/**
 * The texts are worded as commands, because they label a setting. The storage battery also takes
 * its settable values from these keys, so a key added here becomes selectable there, while the
 * garage battery takes only the labels.
 */
const batteryModes = {
  automatic: "Automatic",
  charging: "Charge",
  rapid_charging: "Quick charge",
  discharging: "Discharge",
  standby: "Standby",
};

/**
 * A status describes what is going on, so two texts replace the commands: "Charge" becomes
 * "Charging" and "Discharge" becomes "Discharging". The replacements must come after the spread,
 * or the command texts would win.
 */
const batteryStatus = { ...batteryModes, charging: "Charging", discharging: "Discharging" };

/**
 * With one argument the helper makes a read-only appliance: get_properties is {
 * measured_instantaneous: {} }, and set_properties is empty.
 */
export const smartMeter: Appliance = {
  id: "smart-meter",
  device: devices["Ovra-E2"],
  nickname: "Smart meter",
  image: "ico_smartmeter",
  type: "EL_SMART_METER",
  model: namedModel("model-smart-meter", "", "Smart meter", "ico_smartmeter"),
  echonetlite: echonetlite({ measured_instantaneous: 420 }),
};

/**
 * The helper returns neither an identifier nor an instance, so both are added around its result.
 */
export const solarPower: Appliance = {
  id: "solar-power",
  device: devices["Ovra-E2"],
  nickname: "Solar panels",
  image: "ico_solarpower",
  type: "EL_SOLAR_POWER",
  model: namedModel("model-hizashi-pv5", "Hizashi", "PV5", "ico_solarpower"),
  echonetlite: {
    ...echonetlite({ instantaneous_electric_power_of_generation: 1840 }),
    identifier: "fe0000a2",
    instance: "027901",
  },
};

/**
 * The battery is charging while its mode is automatic: the status can only be read, and the mode
 * is what a user sets, to any of the five keys of batteryModes. The energy automation for storage
 * batteries embeds this very object and not a reference, so a change made in place would show up
 * there too.
 */
export const storageBattery: Appliance = {
  id: "storage-battery",
  device: devices["Ovra-E2"],
  nickname: "Storage battery",
  image: "ico_battery",
  type: "EL_STORAGE_BATTERY",
  model: namedModel("f5c1f392-2f83-4aab-beb8-dd55d2d2ac40", "Hizashi", "Home battery 9.8", "ico_battery"),
  echonetlite: echonetlite(
    {
      ac_effective_capacity: 9800,
      remaining_stored_electricity: 64,
      working_operation_status: "charging",
      operation_mode_setting: "automatic",
      measured_instantaneous_charging_discharging_electric_energy: 950,
    },
    { operation_mode_setting: Object.keys(batteryModes) },
    { operation_mode_setting: batteryModes, working_operation_status: batteryStatus },
  ),
  battery_smart_eco_mode: {
    enabled: false,
    area: 3,
    contract_areas: [3],
    campaign_slug: "battery-2026",
    campaign_vars: { campaign_name: "Battery Saving Programme" },
    apply_all: false,
    safe_minimum: 30,
    show_detail_screen: true,
    active_label: "",
  } satisfies Partial<SmartEcoMode>,
};

/**
 * The current mode is "other", which batteryModes lacks, so the labels add it. Only "automatic"
 * and "other" can be set here, although the labels cover six modes. The automatic_operation_mode
 * has labels too, but it can only be read.
 */
export const eliiyPowerBattery: Appliance = {
  id: "eliiy-power-battery",
  device: devices["Ovra-E1"],
  nickname: "Garage battery",
  image: "ico_battery",
  type: "EL_STORAGE_BATTERY",
  model: namedModel("e1f4856a-07ce-4a0b-a400-887edf14bcb5", "ELIIY Power", "Home battery 5", "ico_battery"),
  echonetlite: echonetlite(
    {
      ac_effective_capacity: 5000,
      remaining_stored_electricity: 82,
      working_operation_status: "standby",
      operation_mode_setting: "other",
      automatic_operation_mode: "normal",
      charging_time_setting: "171e0700",
      discharging_time_setting: "11001600",
      runaway_setting: 2,
      charging_limit_setting: 10,
      measured_instantaneous_charging_discharging_electric_energy: 0,
    },
    { operation_mode_setting: ["automatic", "other"] },
    {
      operation_mode_setting: { ...batteryModes, other: "Other" },
      working_operation_status: batteryStatus,
      automatic_operation_mode: {
        normal: "Normal",
        energy_saving: "Energy saving",
        smart: "Smart",
        storage: "Storage",
      },
    },
  ),
};

/**
 * The modes are written out instead of taken from batteryModes, because a charger offers no
 * automatic or quick charging here.
 */
export const carCharger: Appliance = {
  id: "car-charger",
  device: devices["Ovra-E2"],
  nickname: "Car charger",
  image: "ico_evcd",
  type: "EL_EVCD",
  model: namedModel("model-hizashi-v2h", "Hizashi", "V2H 6", "ico_evcd"),
  echonetlite: echonetlite(
    {
      operation_mode_setting: "standby",
      vehicle_connection_and_chargeable_dischargeable_status: "chargeable_dischargeable",
      remaining_stored_electricity_vehicle_mounted_battery: 71,
      used_capacity_vehicle_mounted_battery1: 40000,
      measured_instantaneous_charging_discharging_electric_energy: 0,
    },
    { operation_mode_setting: ["charging", "discharging", "standby", "idle"] },
    { operation_mode_setting: { charging: "Charge", discharging: "Discharge", standby: "Standby" } },
  ),
};

/**
 * The measured circuits are not part of this record. A home keeps them in its channels map under
 * this appliance's id, so a changed id must change there too.
 */
export const distributionBoard: Appliance = {
  id: "distribution-board",
  device: devices["Ovra-E2"],
  nickname: "Distribution board",
  image: "ico_power_dist_board",
  type: "EL_POWER_DIST_METER",
  model: namedModel("model-haisen-24", "Haisen", "Smart board 24", "ico_power_dist_board"),
  echonetlite: echonetlite({ master_rated_capacity: 60 }),
};

/**
 * The yes-or-no values are the strings "true" and "false", not booleans, since settable values are
 * lists of strings and the state has to match one of them.
 */
export const ecoCute: Appliance = {
  id: "ecocute",
  device: devices["Ovra-E2"],
  nickname: "EcoCute",
  image: "ico_electric_water_heater",
  type: "EL_ELECTRIC_WATER_HEATER",
  model: namedModel("model-yukemuri-460", "Yukemuri", "460 L", "ico_electric_water_heater"),
  echonetlite: echonetlite(
    {
      automatic_water_heating: "auto",
      water_heating_status: "false",
      daytime_reheating_permission: "true",
      remaining_water: 310,
    },
    {
      automatic_water_heating: ["auto", "manual_heating", "manual_no_heating"],
      daytime_reheating_permission: ["true", "false"],
    },
  ),
};

/**
 * This is a function so that each call makes new data. The bath heater and the water heater of the
 * Ene-Farm group both use it, and with one shared object a new temperature in one would appear in
 * the other.
 */
const gasHeaterData = () =>
  echonetlite(
    {
      operation_status: 48,
      bath_operation_status: "off",
      automatic_bath_operation: "auto_off",
      target_bath_additional_boilup_operation: "not_reheating",
      target_supplied_water_temperature: 40,
      target_bath_water_temperature: 41,
      bath_water_volume4: 180,
      maximum_allowable_water_volume4: 240,
    },
    {
      automatic_bath_operation: ["auto_on", "auto_off"],
      target_bath_additional_boilup_operation: ["reheating", "not_reheating"],
    },
  );

/**
 * The Ene-Farm group spreads this record, so a field added here also reaches its water heater
 * unless the group overrides it. The model object is shared by both.
 */
export const gasWaterHeater: Appliance = {
  id: "gas-water-heater",
  device: devices["Ovra-E1"],
  nickname: "Bath",
  image: "ico_instantaneous_water_heater",
  type: "EL_INSTANTANEOUS_WATER_HEATER",
  model: namedModel("model-yukemuri-24", "Yukemuri", "Gas 24", "ico_instantaneous_water_heater"),
  echonetlite: gasHeaterData(),
};

/** The cloud knows the fuel cell only as a part of an Ene-Farm system. */
export const fuelCell: Appliance = {
  id: "ene-farm-fuel-cell",
  device: devices["Ovra-E2"],
  nickname: "Fuel cell",
  image: "ico_ene_farm",
  type: "EL_FUEL_CELL",
  model: namedModel("model-honoo-fc", "Honoo", "Fuel cell", "ico_ene_farm"),
  echonetlite: echonetlite(
    {
      power_generation_setting: "power_generation_on",
      power_generation_status: "generating",
      water_volume_level: 3,
      instantaneous_electric_power_of_generation: 700,
    },
    { power_generation_setting: ["power_generation_on", "power_generation_off"] },
  ),
};

/**
 * The water heater needs its own id to be told apart from the bath heater, and it moves to the hub
 * of the group. Its type, image and model still come from gasWaterHeater.
 */
export const eneFarm: ApplianceGroup = {
  id: "ene-farm",
  device: devices["Ovra-E2"],
  nickname: "ENE-FARM",
  image: "ico_ene_farm",
  type: "EL_ENE_FARM",
  model: { id: "model-honoo-ene-farm", manufacturer: "Honoo", name: "ENE-FARM" },
  echonetlite: { identifier: "fe00000b0102030405", instance_list: ["027c01", "027201"] },
  appliances: [
    fuelCell,
    {
      ...gasWaterHeater,
      id: "ene-farm-water-heater",
      device: devices["Ovra-E2"],
      nickname: "Water heater",
      echonetlite: gasHeaterData(),
    },
  ],
};
