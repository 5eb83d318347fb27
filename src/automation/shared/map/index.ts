export * from "./geometry";
export { CenterCircle, ZoomButtons } from "./mapParts";
export { useHomeLocation } from "./useHomeLocation";
export { useHomeLocationJoinSwitch } from "./useHomeLocationJoinSwitch";
export { useMapSize } from "./useMapSize";
export { usePosition } from "./usePosition";
