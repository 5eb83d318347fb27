import { ControlLightScreen } from "./ControlLightScreen";
import { remoteStack } from "./remoteStack";

export default remoteStack({
  type: "LIGHT",
  name: "ControlLight",
  screen: ControlLightScreen,
  learning: "ControlLightDetectAppliance",
});
