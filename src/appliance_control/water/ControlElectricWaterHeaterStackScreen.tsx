/*
 * Ties the EL_ELECTRIC_WATER_HEATER type to its control screen through a stack built by
 * controlStack.
 */
import { controlStack } from "@/control/shared/controlStack";

import { ControlElectricWaterHeaterScreen } from "./ControlElectricWaterHeaterScreen";

export default controlStack({
  type: "EL_ELECTRIC_WATER_HEATER",
  name: "ControlElectricWaterHeaterScreen",
  screen: ControlElectricWaterHeaterScreen,
});
