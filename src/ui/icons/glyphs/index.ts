import type { IconName } from "@/model/iconNames";

import { appliances } from "./appliances";
import { controls } from "./controls";
import { devices } from "./devices";
import { energyAndWeather } from "./energyAndWeather";
import { lettering } from "./lettering";
import { levels } from "./levels";
import { marks } from "./marks";

export const GRID = 24;

type Drawing = string | (() => string);

const drawings: Record<IconName, Drawing> = {
  ...appliances,
  ...controls,
  ...devices,
  ...energyAndWeather,
  ...lettering,
  ...levels,
  ...marks,
};

const glyphs = new Map<string, Drawing>(Object.entries(drawings));

/** The outline to fill, on a square of `GRID` units. Drawn when first asked for. */
export function glyphPath(name: IconName): string | undefined {
  const drawing = glyphs.get(name);
  if (typeof drawing !== "function") return drawing;
  const path = drawing();
  glyphs.set(name, path);
  return path;
}
