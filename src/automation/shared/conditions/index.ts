export { HomeFilterSection } from "./HomeFilterSection";
export { LocationWarningCaptionText } from "./LocationWarningCaptionText";
export { notificationText } from "./notificationText";
export { WarningCaption } from "./WarningCaption";
