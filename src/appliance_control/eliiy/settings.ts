import { i18n, type TextKey } from "@/i18n";
import { toText } from "@/model/json";

import {
  currentLabel,
  type EchonetAppliance,
  labelsOf,
  type Properties,
  propertiesOf,
  toQuantity,
} from "../echonet/properties";
import { timeAt, toClockText } from "./timeWindows";

/** The sheet edits the battery's settings under the names of their ECHONET Lite properties. */
export interface Settings {
  /** This is true when the hub decides how the battery runs, and false when the battery unit does. */
  isUnderHub: boolean;
  automatic_operation_mode: string;
  charging_time_setting: string;
  discharging_time_setting: string;
  /** Levels count in tens of percent. */
  runaway_setting: number;
  charging_limit_setting: number;
}

export type WindowSetting = "charging_time_setting" | "discharging_time_setting";
export type LevelSetting = "runaway_setting" | "charging_limit_setting";
export type ModeSetting = WindowSetting | LevelSetting;

export const WRITTEN_PROPERTIES = [
  "operation_mode_setting",
  "automatic_operation_mode",
  "charging_time_setting",
  "discharging_time_setting",
  "runaway_setting",
  "charging_limit_setting",
];

const MODE_SETTINGS = new Map<string, ModeSetting[]>([
  ["normal", ["charging_time_setting", "discharging_time_setting", "runaway_setting"]],
  ["energy_saving", ["runaway_setting"]],
  ["smart", ["charging_time_setting", "runaway_setting", "charging_limit_setting"]],
]);

/** An automatic mode uses these settings: only they are shown, compared and sent, in this order. */
export const settingsOfMode = (mode: string): ModeSetting[] => MODE_SETTINGS.get(mode) ?? [];

const toWindow = (value: Properties[string] | undefined) => (toText(value) || "00000000").toLowerCase();

export const toSettings = (properties: Properties): Settings => ({
  isUnderHub: properties.operation_mode_setting !== "automatic",
  automatic_operation_mode: toText(properties.automatic_operation_mode) ?? "",
  charging_time_setting: toWindow(properties.charging_time_setting),
  discharging_time_setting: toWindow(properties.discharging_time_setting),
  runaway_setting: toQuantity(properties.runaway_setting) ?? 0,
  charging_limit_setting: toQuantity(properties.charging_limit_setting) ?? 10,
});

export type Write = [property: string, value: string];

/** Lists the writes of a save in order, and none when the battery already has the edited settings. */
export function writesFor(edited: Settings, properties: Properties): Write[] {
  const current = toSettings(properties);
  if (!edited.isUnderHub) return current.isUnderHub ? [["operation_mode_setting", "automatic"]] : [];

  // When the hub takes the battery over, all settings of the mode are written, changed or not.
  const isTakenOver = !current.isUnderHub;
  const names = ["automatic_operation_mode" as const, ...settingsOfMode(edited.automatic_operation_mode)];
  const writes = names
    .filter((name) => isTakenOver || edited[name] !== current[name])
    .map((name): Write => [name, `${name.endsWith("_time_setting") ? "0x" : ""}${edited[name]}`]);
  return isTakenOver ? [["operation_mode_setting", "other"], ...writes] : writes;
}

export const isUnchanged = (edited: Settings, properties: Properties) =>
  writesFor(edited, properties).length === 0;

const RANKS: Partial<Record<string, number>> = { normal: -2, energy_saving: -1, storage: 1 };

export const automaticModes = (battery: EchonetAppliance) =>
  Object.entries(labelsOf(battery, "automatic_operation_mode"))
    .map(([value, { label = value }]) => ({ value, label }))
    .sort((one, other) => (RANKS[one.value] ?? 0) - (RANKS[other.value] ?? 0));

const MANUAL_MODES: unknown[] = [
  "rapid_charging",
  "charging",
  "discharging",
  "standby",
  "test",
  "effective_capacity_recalculation_processing",
];

/** Returns the text under the mode button. An arrow marks a mode that the hub runs. */
export function operationModeSetting(battery: EchonetAppliance): string | undefined {
  const mode = propertiesOf(battery).operation_mode_setting;
  const automatic = currentLabel(battery, "automatic_operation_mode");
  if (mode === "automatic") return automatic;
  if (mode === "other") return automatic && `⇒ ${automatic}`;
  return MANUAL_MODES.includes(mode) ? currentLabel(battery, "operation_mode_setting") : undefined;
}

const SUMMARIES = new Map<string, TextKey>([
  [
    "normal",
    "Charge：{{chargingStart}}-{{chargingEnd}} / Discharge：{{dischargingStart}}-{{dischargingEnd}}\nDepth-of-discharge：{{runawaySetting}}%",
  ],
  ["energy_saving", "Depth-of-discharge：{{runawaySetting}}%"],
  [
    "smart",
    "Charge：{{chargingStart}}-{{chargingEnd}}\nDepth-of-discharge：{{runawaySetting}}% / Charge level：{{chargingLimitSetting}}%",
  ],
]);

export function summaryOf(properties: Properties): string {
  const settings = toSettings(properties);
  const summary = SUMMARIES.get(settings.automatic_operation_mode);
  const mode = properties.operation_mode_setting;
  if (!summary || (mode !== "automatic" && mode !== "other")) return "";
  return i18n.t(summary, {
    chargingStart: toClockText(timeAt(settings.charging_time_setting, "start")),
    chargingEnd: toClockText(timeAt(settings.charging_time_setting, "end")),
    dischargingStart: toClockText(timeAt(settings.discharging_time_setting, "start")),
    dischargingEnd: toClockText(timeAt(settings.discharging_time_setting, "end")),
    runawaySetting: 10 * settings.runaway_setting,
    chargingLimitSetting: 10 * settings.charging_limit_setting,
  });
}
