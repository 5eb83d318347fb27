/*
 * Builds the control stack for QRIO_LOCK appliances around the Qrio lock's screen.
 */
import { controlStack } from "@/control/shared/controlStack";

import { ControlQrioScreen } from "./ControlQrioScreen";

export default controlStack({ type: "QRIO_LOCK", name: "ControlQrio", screen: ControlQrioScreen });
