import { screenOf } from "@/navigation/screens";

import { controlStack } from "../shared/controlStack";
import { ControlIRScreen } from "./ControlIRScreen";

export default controlStack({
  type: "IR",
  name: "ControlIR",
  screen: ControlIRScreen,
  rows: { ControlIRDetectAppliance: { stack: screenOf("ControlIRDetectAppliance") } },
});
