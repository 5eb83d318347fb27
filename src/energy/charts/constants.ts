import { IconName } from "@/model/iconNames";
import { type EnergyChartKey, EnergyGraphUIEnables } from "@/store/rootState";
import { PaddingChartTop } from "@/ui/charts/constants";
import type { Range } from "@/ui/charts/scales";
import { CommonColors, LightColors } from "@/ui/theme";

/** The canvas leaves room for weather and labels under the plot. */
export const CHART_HEIGHT = 312;
export const ChartHeight = 236;
export const Y_RANGE: Range = [PaddingChartTop, PaddingChartTop + ChartHeight];
export const WeatherRightMargin = 52;
export const ChartStrokeWidth = 0.8;
export const ChartOpacity = 0.8;
export const VeilOpacity = 0.35;
/** No axis ends lower than this, so that a chart of zeros has a scale. */
export const DEFAULT_MAX_Y = 0.1;

interface ChartColor {
  stroke: string;
  fill: string;
}

const { aqua, orange, amber, green, red, blue, monochrome } = CommonColors;

/** One kind of energy has one colour, in every chart and in both themes. */
export const ChartColors: Record<EnergyChartKey, ChartColor> = {
  Home: { stroke: aqua.aqua300, fill: aqua.aqua300 },
  Solar: { stroke: orange.orange300, fill: orange.orange100 },
  FuelCell: { stroke: amber.amber400, fill: amber.amber400 },
  Battery: { stroke: green.green500, fill: green.green200 },
  EVCD: { stroke: aqua.aqua700, fill: aqua.aqua700 },
  Grid: { stroke: red.red300, fill: red.red300 },
};

export const PreviousChartColor: ChartColor = { stroke: monochrome.grey300, fill: monochrome.grey100 };

/** The icons of the groups and the supply bars use these colours. */
export const CHART_COLOR = {
  Summary: blue.blue300,
  Home: aqua.aqua300,
  SolarOrFuelCell: LightColors.brand.sand.sand500,
  BatteryOrEVCD: LightColors.brand.green.green500,
  Grid: LightColors.brand.red.red200,
};

export function getBatteryOrEVCDIcon(enables: number): IconName {
  const hasCar = enables & EnergyGraphUIEnables.EVCD;
  if (enables & EnergyGraphUIEnables.Battery) return hasCar ? IconName.Electric : IconName.Battery;
  return hasCar ? IconName.Ev : IconName.Unknown;
}
