import { screenOf } from "@/navigation/screens";

import { controlStack } from "../shared/controlStack";
import { ControlTVScreen } from "./ControlTVScreen";

export default controlStack({
  type: "TV",
  name: "ControlTV",
  screen: ControlTVScreen,
  rows: { ControlTVDetectAppliance: { stack: screenOf("ControlTVDetectAppliance") } },
});
