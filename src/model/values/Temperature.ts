export const TempUnit = "°";

export type TemperatureUnit = "c" | "f";

/**
 * A temperature is a reading or a set point. In "relative" mode it is a difference, such as a sensor's
 * offset.
 */
export class Temperature {
  readonly v: number;
  readonly unit: TemperatureUnit;
  readonly mode: "absolute" | "relative";

  constructor(v: number, unit: TemperatureUnit, mode: "absolute" | "relative" = "absolute") {
    this.v = v;
    this.unit = unit;
    this.mode = mode;
  }

  raw(): number {
    return this.v;
  }

  to(unit: TemperatureUnit): Temperature {
    if (unit === this.unit) return this;
    const zero = this.mode === "relative" ? 0 : 32;
    const v = unit === "c" ? ((this.v - zero) * 5) / 9 : (this.v * 9) / 5 + zero;
    return new Temperature(v, unit, this.mode);
  }

  string(decimals: number): string {
    const sign = this.mode === "relative" && this.v > 0 ? "+" : "";
    return sign + this.v.toFixed(decimals);
  }

  stringWithUnit(decimals: number): string {
    return this.string(decimals) + TempUnit;
  }
}

export const formatTemperatureWithUnit = (value: number): string => `${value}${TempUnit}`;
