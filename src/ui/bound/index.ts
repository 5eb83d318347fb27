export { PasswordField, SyncedTextField, TextField } from "./formFields";
export { AutoEcoModeButton, HomeIconButton, SettingIconButton } from "./headerButtons";
export { PressReportProvider, ThemeProvider } from "./providers";
export { ShowChildComponentIf } from "./ShowChildComponentIf";
export { Tooltip } from "./Tooltip";
export { LiveSwitch, useLiveValue } from "./LiveSwitch";
export { useLoad } from "./useLoad";
export { useOpenLink } from "./useOpenLink";
export { useRequest } from "./useRequest";
