import { controlStack } from "../shared/controlStack";
import { ControlLightProjectorScreen } from "./ControlLightProjectorScreen";

export default controlStack({
  type: "LIGHT_PROJECTOR",
  name: "ControlLightProjector",
  screen: ControlLightProjectorScreen,
});
