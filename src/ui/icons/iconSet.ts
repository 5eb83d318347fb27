import { IconName } from "@/model/iconNames";

import { firstGlyphs, GRID } from "./glyphs";
import { others } from "./glyphs/others";
import { transformPath } from "./glyphs/tools/transformPath";

const EM = 1024;

const drawings: Record<IconName, string | (() => string)> = { ...firstGlyphs, ...others };

const glyph = (name: IconName, id: number) => ({
  icon: {
    // Most glyphs are never drawn on a chart.
    get paths() {
      const drawing = drawings[name];
      return [transformPath(typeof drawing === "string" ? drawing : drawing(), EM / GRID)];
    },
    grid: GRID,
  },
  properties: { name, id, code: 59648 + id },
});

/**
 * All glyphs in the selection format of icon editors, for charts that draw the outlines themselves.
 * Import it from this file: it would weigh on the first page.
 */
export const iconSet = { IcoMoonType: "selection", height: EM, icons: Object.values(IconName).map(glyph) };
