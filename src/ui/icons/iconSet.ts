import { IconName } from "@/model/iconNames";

import { firstGlyphs, GRID } from "./glyphs";
import { others } from "./glyphs/others";
import { transformPath } from "./glyphs/tools/transformPath";

const EM = 1024;

const drawings: Record<IconName, string | (() => string)> = { ...firstGlyphs, ...others };

const glyph = (name: IconName, id: number) => ({
  icon: {
    // The paths are computed on demand, since most glyphs are never drawn on a chart.
    get paths() {
      const drawing = drawings[name];
      return [transformPath(typeof drawing === "string" ? drawing : drawing(), EM / GRID)];
    },
    grid: GRID,
  },
  properties: { name, id, code: 59648 + id },
});

/** The set lists all glyphs in the selection format of icon editors. Views draw from `useGlyph` instead. */
export const iconSet = { IcoMoonType: "selection", height: EM, icons: Object.values(IconName).map(glyph) };
