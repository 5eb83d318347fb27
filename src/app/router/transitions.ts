import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";

import type { RootRouteGroup } from "@/navigation/rootRoutes";

const plain: StackNavigationOptions = { animation: "none" };

const sheet: StackNavigationOptions = {
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: "modal",
  animation: "slide_from_bottom",
};

export const GROUP_OPTIONS: Record<RootRouteGroup, StackNavigationOptions> = {
  tabs: plain,
  signIn: plain,
  modal: sheet,
  fade: { presentation: "card", animation: "fade" },
  card: { ...TransitionPresets.SlideFromRightIOS, presentation: "card", animation: "slide_from_right" },
  serverMessage: { ...sheet, gestureEnabled: false },
};
