import {
  type AirConCapability,
  type AirConExtra,
  type AirConMode,
  AirConParams,
  extrasOf,
  modeNamesOf,
  modeRangeOf,
  toAirConMode,
} from "../../aircon";
import { type JsonObject, type JsonOf, omitAbsent, toHeld, toOptionalHeld } from "../../json";
import { TempUnit } from "../../values";
import { ApplianceModel } from "../ApplianceModel";
import { ApplianceRecord } from "../ApplianceRecord";
import type { SmartEcoMode } from "../smartEcoMode";

export type AutoSemHistory = {
  id: string;
  adjusted_at: string;
  params: JsonObject;
  result?: "comfortable" | "acceptable" | "poor";
};

/** This holds the settings of automatic energy saving and what it has saved, in yen. */
type AutoSem = {
  enable: boolean;
  notification: "always" | "never";
  adjusting: boolean;
  recent_history: AutoSemHistory[];
  current_month_saved_cost: number;
  yesterday_saved_cost: number;
};

export type AutoSemLevel = 1 | 2 | 3;

export function toAutoSem(value: unknown): (Partial<AutoSem> & { level: AutoSemLevel }) | undefined {
  const json = toOptionalHeld<AutoSem & { level: unknown }>(value);
  if (!json) return undefined;
  const { level } = json;
  return { ...json, level: level === 1 || level === 3 ? level : 2 };
}

const POWER_OFF = "power-off";

const preferAuto = (values: string[]): string => (values.includes("auto") ? "auto" : (values[0] ?? ""));

export class ApplianceAirCon extends ApplianceRecord {
  override readonly type = "AC";
  readonly model: ApplianceModel;
  /** Screens edit the settings on a copy of their own, made by `with({})`. */
  settings: AirConParams;
  readonly aircon: AirConCapability;
  readonly aircon_smart_eco_mode?: Partial<SmartEcoMode>;
  readonly jepx_sem?: { adjusting?: boolean };
  readonly auto_sem?: ReturnType<typeof toAutoSem>;

  constructor(json: JsonObject) {
    super(json);
    this.model = new ApplianceModel(json.model);
    this.settings = new AirConParams(json.settings);
    this.aircon = toHeld<AirConCapability>(json.aircon);
    this.aircon_smart_eco_mode = toOptionalHeld<SmartEcoMode>(json.aircon_smart_eco_mode);
    this.jepx_sem = toOptionalHeld<{ adjusting: boolean }>(json.jepx_sem);
    this.auto_sem = toAutoSem(json.auto_sem);
  }

  override toJson(): JsonOf<ApplianceAirCon> {
    return omitAbsent({
      ...super.toJson(),
      model: this.model.toJson(),
      settings: this.settings.toJson(),
      aircon: this.aircon,
      aircon_smart_eco_mode: this.aircon_smart_eco_mode,
      jepx_sem: this.jepx_sem,
      auto_sem: this.auto_sem,
    });
  }

  getExtras(): string[] {
    return extrasOf(this.aircon).map(({ id }) => id);
  }

  getVisibleExtras(): string[] {
    return extrasOf(this.aircon)
      .filter(({ availability }) => availability !== "hidden")
      .map(({ id }) => id);
  }

  getExtra(id: string): AirConExtra | undefined {
    return extrasOf(this.aircon).find((extra) => extra.id === id);
  }

  getExtraOptions(id: string): AirConExtra["options"] {
    return this.getExtra(id)?.options;
  }

  tempWithUnit(temperature: string): string {
    return temperature + TempUnit;
  }

  isOn(): boolean {
    return this.settings.button !== POWER_OFF;
  }

  isActionAirConditionerSupportBlowMode(): boolean {
    return modeNamesOf(this.aircon).includes("blow");
  }

  /**
   * Gives a copy for editing. A one-shot direction button moves the louver once; if it stayed in the settings,
   * the air conditioner would go on obeying it instead of them.
   */
  copyToEdit(): this {
    const copy = this.with({});
    if (copy.isOn()) copy.settings = copy.settings.with({ button: "" });
    return copy;
  }

  togglePower(): void {
    this.settings = this.settings.with({ button: this.isOn() ? POWER_OFF : "" });
  }

  /**
   * Switches to the mode at this index of the sorted mode names, and returns the mode that is then in effect.
   */
  newSelectedMode(index: number): AirConMode {
    if (!this.isOn()) this.settings = this.settings.with({ button: "" });
    const mode = toAirConMode(modeNamesOf(this.aircon)[index]);
    const range = modeRangeOf(this.aircon, mode);
    if (range && mode && mode !== this.settings.mode) {
      this.settings = this.settings.with({
        mode,
        temp: this.centerTemperature(range.temp),
        vol: preferAuto(range.vol),
        dir: preferAuto(range.dir),
        dirh: preferAuto(range.dirh),
      });
    }
    return this.settings.mode;
  }

  /** A list of even length gives the lower of its two middle entries. */
  centerTemperature(temperatures: string[]): string {
    return temperatures[Math.floor((temperatures.length - 1) / 2)] ?? "";
  }

  changeTemperature(temp: string): string {
    this.settings = this.settings.with({ temp });
    return temp;
  }

  changeAirVolume(vol: string): string {
    this.settings = this.settings.with({ vol });
    return vol;
  }

  changeAirDirectionVertical(dir: string): string {
    this.settings = this.settings.with({ dir });
    return dir;
  }

  changeAirDirectionHorizontal(dirh: string): string {
    this.settings = this.settings.with({ dirh });
    return dirh;
  }
}
