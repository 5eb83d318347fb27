export { fireEvent, screen } from "@testing-library/react-native/pure";

export { device, os } from "./device";
export { moveTo, reportAllSides, watchedRegions } from "./native/location";
export * from "./play";
export * from "./screen";
export * from "./start";
