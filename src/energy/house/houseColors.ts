import { pictureColors } from "@/assets/furniture";
import { CommonColors, useTheme } from "@/ui/theme";

const light = pictureColors("light");
const dark = pictureColors("dark");
const { taveloBlue } = CommonColors;

const byDay = {
  ...light,
  roof: light.ink,
  eaves: taveloBlue.taveloBlue700,
  panel: taveloBlue.taveloBlue800,
  glass: CommonColors.aqua.aqua100,
  cloud: light.paper,
  /** These colour the fronts and sides of the equipment's cases. */
  casing: light.paper,
  casingSide: taveloBlue.taveloBlue100,
};

/** In the dark theme it is evening: the roof stays dark, and the windows are lit. */
const byNight: HouseColors = {
  ...dark,
  roof: taveloBlue.taveloBlue500,
  eaves: taveloBlue.taveloBlue700,
  panel: taveloBlue.taveloBlue800,
  glass: dark.sun,
  cloud: dark.wall,
  casing: dark.ink,
  casingSide: dark.soft,
};

export type HouseColors = Record<keyof typeof byDay, string>;

export const useHouseColors = (): HouseColors => (useTheme().currentTheme === "light" ? byDay : byNight);

export const SHADOW = { fill: CommonColors.monochrome.black, opacity: 0.1 };
