export { EcoCuteFullShiftView } from "./EcoCuteFullShiftView";
export { JepxSemView, JepxStorageBatteryView } from "./priceCards";
export { SaveEnergyThumbnailView } from "./savedAmounts";
