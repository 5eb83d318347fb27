export { HomeFilterSection } from "./HomeFilterSection";
export { LocationWarningCaptionText } from "./LocationWarningCaptionText";
export { notificationText } from "./notificationText";
export { useAlarmColor, WarningCaption } from "./WarningCaption";
