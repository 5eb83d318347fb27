import { IconName } from "@/model/iconNames";

import { GRID, glyphPath } from "./glyphs";
import { transformPath } from "./glyphs/transformPath";

const EM = 1024;

const glyph = (name: IconName, id: number) => ({
  icon: {
    // Most glyphs are never drawn on a chart.
    get paths() {
      return [transformPath(glyphPath(name) ?? "", EM / GRID)];
    },
    grid: GRID,
  },
  properties: { name, id, code: 59648 + id },
});

/** The glyphs in the selection format of icon editors, for charts that draw the outlines themselves. */
export const iconSet = { IcoMoonType: "selection", height: EM, icons: Object.values(IconName).map(glyph) };
