import { SettingIconButton } from "@/ui/bound";
import { HomeSwitcher } from "@/ui/bound/HomeSwitcher";
import { createStack } from "@/ui/stack";
import { sheet } from "@/ui/stack/sheet";

import { DiscoverNewsScreen } from "./news/DiscoverNewsScreen";
import { DiscoverScreen } from "./page/DiscoverScreen";

export default createStack(
  {
    Discover: {
      screen: DiscoverScreen,
      header: "page",
      left: <HomeSwitcher />,
      right: () => <SettingIconButton />,
    },
    DiscoverNews: {
      screen: DiscoverNewsScreen,
      title: "Latest news",
      left: "close",
      options: sheet,
    },
  },
  { kind: "card" },
);
