import { type StackNavigationOptions, TransitionPresets } from "@react-navigation/stack";

import type { RootRouteGroup } from "@/navigation/rootRoutes";
import { sheet, SWIPE_FROM_LEFT } from "@/ui/stack/sheet";

const plain: StackNavigationOptions = { animation: "none" };

const modal: StackNavigationOptions = { ...sheet, presentation: "modal" };

export const GROUP_OPTIONS: Record<RootRouteGroup, StackNavigationOptions> = {
  tabs: plain,
  signIn: plain,
  modal,
  fade: { presentation: "card", animation: "fade" },
  card: {
    ...TransitionPresets.SlideFromRightIOS,
    presentation: "card",
    animation: "slide_from_right",
    gestureResponseDistance: SWIPE_FROM_LEFT,
  },
  serverMessage: { ...modal, gestureEnabled: false },
};
