export { openAndroidSettings, showAlertToDeviceSettings, toAppDeviceSettings } from "./alerts";
export * from "./androidFlows";
export * from "./askForLocation";
export * from "./locationCheck";
