/*
 * Builds the control stack for EL_EVCD appliances around the EV charger's screen.
 */
import { controlStack } from "@/control/shared/controlStack";

import { ControlEVCDScreen } from "./ControlEVCDScreen";

export default controlStack({ type: "EL_EVCD", name: "ControlEVCD", screen: ControlEVCDScreen });
