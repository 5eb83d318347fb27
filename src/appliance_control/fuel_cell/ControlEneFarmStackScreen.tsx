/*
 * Builds the control stack for EL_ENE_FARM appliances around the ENE-FARM's screen.
 */
import { controlStack } from "@/control/shared/controlStack";

import { ControlEneFarmScreen } from "./ControlEneFarmScreen";

export default controlStack({
  type: "EL_ENE_FARM",
  name: "ControlEneFarmScreen",
  screen: ControlEneFarmScreen,
});
