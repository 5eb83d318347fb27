import { createStack } from "@/ui/stack";

import { SelectAlexaHomesScreen } from "../assistants/homeScreens";
import { AlexaAppToTaveloAppLinkingScreen } from "./AlexaAppToTaveloAppLinkingScreen";

export default createStack({
  SelectAlexaHomes: {
    screen: SelectAlexaHomesScreen,
    title: "Connect home to Alexa",
    buttonPlacement: "1Left",
  },
  AlexaAppToTaveloAppLinking: {
    screen: AlexaAppToTaveloAppLinkingScreen,
    title: "Connect home to Alexa",
    buttonPlacement: "1Left",
  },
});
