export { HomeSwitcher } from "./HomeSwitcher";
export { informWatch, toWatchAppInfo } from "./informWatch";
export { type HomeSwitchOptions, useHomeSwitch } from "./useHomeSwitch";
