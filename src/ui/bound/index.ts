export { AutoEcoModeButton, SettingIconButton } from "./headerButtons";
export { ShowChildComponentIf } from "./ShowChildComponentIf";
export { Tooltip } from "./Tooltip";
export { LiveSwitch } from "./LiveSwitch";
export { tellLoadFailure } from "./tellLoadFailure";
export { useLoad } from "./useLoad";
export { useOpenLink } from "./useOpenLink";
export { useRequest } from "./useRequest";
