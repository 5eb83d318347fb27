import { i18n, type TextKey, toListText } from "@/i18n";

import { isObject, type JsonOf, omitAbsent, toObject, toText } from "../json";
import { TempUnit } from "../values";
import { type Changes, withChanges } from "../values/withChanges";
import { type AirConCapability, type AirConMode, modeRangeOf, toAirConMode } from "./capability";
import { airconModeName } from "./modeLooks";

type AirConSettingLabels = Partial<Record<"button" | "mode" | "temp" | "vol" | "dir" | "dirh", string>>;

/** Formatting the settings needs only this part of an air conditioner. */
type WithCapability = { aircon: AirConCapability };

const BUTTON_LABELS = new Map<string, TextKey>([
  ["power-off", "Power Off"],
  ["airdir-tilt", "Direction"],
  ["airdirh-tilt", "Direction"],
  ["airdir-swing", "Swing"],
  ["airdirh-swing", "Swing"],
  ["airdir-auto", "Auto"],
  ["airdirh-auto", "Auto"],
]);

const LEVEL_NAMES = new Map<string, TextKey>([
  ["auto", "auto"],
  ["still", "Still"],
  ["swing", "Swing"],
]);

/** Fan speeds and directions are numbers or one of a few words. */
function levelName(level: string): string {
  const name = LEVEL_NAMES.get(level);
  return name ? i18n.t(name) : level;
}

/** The same record holds an air conditioner's current settings and those that an action will set. */
export class AirConParams {
  readonly temp: string;
  readonly mode: AirConMode;
  readonly vol: string;
  readonly dir: string;
  readonly dirh: string;
  /**
   * The button is empty while the unit runs with these settings; else it is "power-off" or a one-shot
   * direction button.
   */
  readonly button: string;
  readonly extra?: Readonly<Record<string, string>>;
  readonly temp_unit?: "c" | "f";

  constructor(value: unknown) {
    const json = toObject(value, "air conditioner settings");
    this.temp = toText(json.temp) ?? "";
    this.mode = toAirConMode(json.mode);
    this.vol = toText(json.vol) ?? "";
    this.dir = toText(json.dir) ?? "";
    this.dirh = toText(json.dirh) ?? "";
    this.button = toText(json.button) ?? "";
    this.extra = isObject(json.extra) ? (json.extra as Record<string, string>) : undefined;
    this.temp_unit = json.temp_unit === "c" || json.temp_unit === "f" ? json.temp_unit : undefined;
  }

  with(changes: Changes<AirConParams>): AirConParams {
    return withChanges<AirConParams>(this, changes);
  }

  toJson(): JsonOf<AirConParams> {
    return omitAbsent({
      temp: this.temp,
      mode: this.mode,
      vol: this.vol,
      dir: this.dir,
      dirh: this.dirh,
      button: this.button,
      extra: this.extra,
      temp_unit: this.temp_unit,
    });
  }

  /**
   * Formats the temperature for display. It gets a sign in modes that set a difference instead of a value.
   */
  settingTemp({ aircon }: WithCapability): string {
    const isRelative = modeRangeOf(aircon, this.mode)?.temp.some((temp) => temp.startsWith("-"));
    if (!isRelative || this.temp.startsWith("-")) return this.temp;
    return (this.temp === "0" ? "±" : "+") + this.temp;
  }

  settingLabels(appliance: WithCapability): AirConSettingLabels {
    const button = BUTTON_LABELS.get(this.button);
    return omitAbsent<AirConSettingLabels>({
      button: button && i18n.t(button),
      mode: airconModeName(this.mode),
      temp: this.temp ? this.settingTemp(appliance) + TempUnit : undefined,
      vol: this.vol ? i18n.t("Fan Speed {{vol}}", { vol: levelName(this.vol) }) : undefined,
      dir: this.dir ? i18n.t("Direction vertical {{dir}}", { dir: levelName(this.dir) }) : undefined,
      dirh: this.dirh ? i18n.t("Direction horizontal {{dirh}}", { dirh: levelName(this.dirh) }) : undefined,
    });
  }

  settingLabel(appliance: WithCapability): string {
    const { button, ...settings } = this.settingLabels(appliance);
    return button ?? toListText(Object.values(settings));
  }
}
