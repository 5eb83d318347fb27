import { ControlLightProjectorScreen } from "./ControlLightProjectorScreen";
import { remoteStack } from "./remoteStack";

export default remoteStack({
  type: "LIGHT_PROJECTOR",
  name: "ControlLightProjector",
  screen: ControlLightProjectorScreen,
});
