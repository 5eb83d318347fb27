export { ACTIVITY_COLORS, InstantaneousWaterHeaterSignal } from "./InstantaneousWaterHeaterSignal";
export { StatusHelper } from "./StatusHelper";
