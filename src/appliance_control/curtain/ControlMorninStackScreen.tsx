import { controlStack } from "@/control/shared/controlStack";

import { ControlZarovuRoruScreen } from "./ControlZarovuRoruScreen";

export default controlStack({
  type: "MORNIN_PLUS",
  name: "ControlZarovuRoru",
  screen: ControlZarovuRoruScreen,
});
