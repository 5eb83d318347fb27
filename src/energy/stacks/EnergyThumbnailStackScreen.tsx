import { SettingIconButton } from "@/ui/bound";
import { HomeSwitcher } from "@/ui/bound/HomeSwitcher";
import { createStack } from "@/ui/stack";

import { EnergyThumbnailListScreen } from "../tab/EnergyThumbnailListScreen";

export default createStack(
  {
    EnergyThumbnailList: {
      screen: EnergyThumbnailListScreen,
      header: "page",
      left: <HomeSwitcher />,
      right: () => <SettingIconButton />,
    },
  },
  { kind: "card" },
);
