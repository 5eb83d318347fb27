/*
 * Builds the modal stack for linking: choosing a hub, then the linking screen with its translated
 * title.
 */
import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

import { ZeelLinkingScreen } from "./ZeelLinkingScreen";

export default createStack({
  SelectDevice: { screen: screenOf("SelectDevice") },
  ZeelLinking: {
    screen: ZeelLinkingScreen,
    title: "LINKING_WITH_ZE_DENKI_SCREEN_TITLE",
    buttonPlacement: "1Left",
  },
});
