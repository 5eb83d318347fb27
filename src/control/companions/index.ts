export { ACRegistrationStepModal } from "./ACRegistrationStepModal";
export { AddAirConWatchman } from "./AddAirConWatchman";
export { ControlBackgroundImage } from "./ControlBackgroundImage";
export { ControlEmptyContent } from "./ControlEmptyContent";
export { ZeelLinkingBanner } from "./ZeelLinkingBanner";
