/*
 * Ties the EL_INSTANTANEOUS_WATER_HEATER type to its control screen through a stack built by
 * controlStack.
 */
import { controlStack } from "@/control/shared/controlStack";

import { ControlInstantaneousWaterHeaterScreen } from "./ControlInstantaneousWaterHeaterScreen";

export default controlStack({
  type: "EL_INSTANTANEOUS_WATER_HEATER",
  name: "ControlInstantaneousWaterHeater",
  screen: ControlInstantaneousWaterHeaterScreen,
});
