import { controlStack } from "@/control/shared/controlStack";
import { batterySmartEcoRows } from "@/tariffs/shared/smartEco";

import { ControlBatteryScreen } from "./ControlBatteryScreen";

export default controlStack({
  type: "EL_STORAGE_BATTERY",
  name: "ControlBattery",
  screen: ControlBatteryScreen,
  rows: batterySmartEcoRows,
});
