import type { JsonObject } from "@/model/json";

type FillBathStatus = "off" | "running_hot_water" | "keeping_temperature";

// These are ECHONET Lite's own codes. A heater that reports neither is not on, and not off either.
const POWERED_ON = 0x30;
const POWERED_OFF = 0x31;

const isPowerOn = (state: JsonObject) => state.operation_status === POWERED_ON;
const isPowerOff = (state: JsonObject) => state.operation_status === POWERED_OFF;
const isReheating = (state: JsonObject) => state.target_bath_additional_boilup_operation === "reheating";

const getFillBathStatus = ({ bath_operation_status: status }: JsonObject): FillBathStatus =>
  status === "running_hot_water" || status === "keeping_temperature" ? status : "off";

/** These helpers read the properties of a gas water heater. */
export const StatusHelper = {
  isPowerOn,
  isPowerOff,
  isReheating,
  getFillBathStatus,
  isAutomaticBathOperationOn: (state: JsonObject) => state.automatic_bath_operation === "auto_on",
  isBathFillButtonDisabled: (state: JsonObject) => isPowerOff(state) || isReheating(state),
  isReheatingButtonDisabled: (state: JsonObject) => isPowerOff(state) || getFillBathStatus(state) !== "off",

  /** Only one activity is shown: being off comes before reheating, and reheating before filling the bath. */
  getActivity(state: JsonObject): FillBathStatus | "shutdown" | "reheating" {
    if (!isPowerOn(state)) return "shutdown";
    return isReheating(state) ? "reheating" : getFillBathStatus(state);
  },
};
