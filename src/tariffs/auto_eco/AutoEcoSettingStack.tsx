import { createStack } from "@/ui/stack";

import { AutoEcoSettingScreen } from "./AutoEcoSettingScreen";

export default createStack({ AutoEcoSetting: { screen: AutoEcoSettingScreen, title: "Auto Eco function" } });
