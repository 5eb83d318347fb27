import { ControlTVScreen } from "./ControlTVScreen";
import { remoteStack } from "./remoteStack";

export default remoteStack({
  type: "TV",
  name: "ControlTV",
  screen: ControlTVScreen,
  learning: "ControlTVDetectAppliance",
});
