import { errorCodeWithPrefix } from "@/api/analytics";
import { MorninErrorCodes as Code } from "@/api/stream";
import { i18n, type TextKey } from "@/i18n";

const TRY_AGAIN = "Error code: {{reason}}. Please try again.";
const OUT_OF_REACH =
  "Make sure the mornin' plus is turned on, the mornin' plus app is not running, or the distance between Tavelo Ovra and mornin' plus is not too far.";

const MESSAGES: Partial<Record<number, TextKey>> = {
  [Code.QUEUE_IS_FULL]: TRY_AGAIN,
  [Code.REQ_IS_INVALID]: TRY_AGAIN,
  [Code.REQ_COMMAND_IS_INVALID]: TRY_AGAIN,
  [Code.BLE_NOT_MATCHED]: OUT_OF_REACH,
  [Code.BLE_AUTHENTICATION_FAILED]: "Failed to authenticate. Please create the link code again.",
  [Code.BLE_COMMAND_FAILED]: TRY_AGAIN,
  [Code.BLE_STEP_CONNECT]: OUT_OF_REACH,
  [Code.BLE_STEP_SET_CFG_MTU]: OUT_OF_REACH,
  [Code.BLE_STEP_AUTHENTICATION]: OUT_OF_REACH,
  [Code.BLE_STEP_CONTROL]: OUT_OF_REACH,
} satisfies Record<Code, TextKey>;

export const morninErrorMsg = (code: number): string =>
  i18n.t(MESSAGES[code] ?? "An unexpected error has occurred.", {
    reason: errorCodeWithPrefix(code, "mornin_plus"),
  });
