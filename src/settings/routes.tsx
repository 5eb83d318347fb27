import { NotYetStack } from "@/app/shared/NotYetStack";
import { modals, type RootRoute } from "@/navigation/rootRoutes";

export const settingsRoutes: RootRoute[] = [
  ...modals({
    RootSettings: NotYetStack,
    HomeLocationSettings: NotYetStack,
    RootTutorialHomeLocation: NotYetStack,
    RootVoiceAssistant: NotYetStack,
    RootAlexaAppToTaveloAppLinking: NotYetStack,
    RootZeelLinking: NotYetStack,
  }),
  { name: "RootPelmoriaGlimmoraStartup", group: "fade", component: NotYetStack },
];
