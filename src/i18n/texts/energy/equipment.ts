/** The charts draw these in their own font. After a change, run `node tools/chartFont.mjs`. */
export const equipmentTexts = {
  Battery: "蓄電池",
  EneFarm: "エネファーム",
  Grid: "電力網",
  Home: "ホーム",
  Solar: "太陽光発電",
  V2H: "V2H",
} as const;
