import { ControlIRScreen } from "./ControlIRScreen";
import { remoteStack } from "./remoteStack";

export default remoteStack({
  type: "IR",
  name: "ControlIR",
  screen: ControlIRScreen,
  learning: "ControlIRDetectAppliance",
});
