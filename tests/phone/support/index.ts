export { fireEvent, screen } from "@testing-library/react-native/pure";

export { device, os } from "./device";
export { losePosition, moveTo, reportAllSides, watchedRegions } from "./native/location";
export { comeBack, leave } from "./native/toolkit";
export * from "./play";
export * from "./screen";
export * from "./start";
