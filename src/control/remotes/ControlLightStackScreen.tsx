import { screenOf } from "@/navigation/screens";

import { controlStack } from "../shared/controlStack";
import { ControlLightScreen } from "./ControlLightScreen";

export default controlStack({
  type: "LIGHT",
  name: "ControlLight",
  screen: ControlLightScreen,
  rows: { ControlLightDetectAppliance: { stack: screenOf("ControlLightDetectAppliance") } },
});
