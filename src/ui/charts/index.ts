export { GridLine, XAxisLine, YGridLines } from "./axes";
export { ChartCanvas, ChartIcon, ChartText } from "./ChartText";
export * from "./constants";
export { GrowingLayer } from "./GrowingLayer";
export { formatter, roundNumber, tickText } from "./numbers";
export { type Pan, PanArea } from "./PanArea";
export { barPath, linePath, type Point } from "./paths";
export { linearScale, type Range, type Scale, valueScale } from "./scales";
export { useLayout } from "./useLayout";
