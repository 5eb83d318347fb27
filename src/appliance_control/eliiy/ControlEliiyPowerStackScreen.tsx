/*
 * Puts the control screen of this storage battery into a control stack.
 */
import { controlStack } from "@/control/shared/controlStack";

import { ControlEliiyPowerScreen } from "./ControlEliiyPowerScreen";

export default controlStack({
  type: "EL_STORAGE_BATTERY",
  name: "ControlEliiyPower",
  screen: ControlEliiyPowerScreen,
});
