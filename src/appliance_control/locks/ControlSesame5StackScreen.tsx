/*
 * Builds the control stack for BLE_SESAME5 appliances around the Sesame 5 screen, with a
 * DownButton as its left element.
 */
import { controlStack } from "@/control/shared/controlStack";

import { DownButton } from "../parts/DownButton";
import { ControlSesame5Screen } from "./ControlSesame5Screen";

export default controlStack({
  type: "BLE_SESAME5",
  name: "ControlSesame5",
  screen: ControlSesame5Screen,
  left: <DownButton />,
});
