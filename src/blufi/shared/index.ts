export { blufiBluetoothInitialize } from "../state/actions";
export { filterSetupEnableDevice, isOvraMatterDevice, MATTER_MODELS } from "./channel/advertising";
export * from "./commands";
export type { FirmwareSource } from "./session/BlufiSession";
export * from "./wording";
