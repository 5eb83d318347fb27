import { controlStack } from "@/control/shared/controlStack";

import { DownButton } from "../parts/DownButton";
import { ControlSesameBotScreen } from "./ControlSesameBotScreen";

export default controlStack({
  type: "BLE_SESAME_BOT",
  name: "ControlSesameBot",
  screen: ControlSesameBotScreen,
  left: <DownButton />,
});
