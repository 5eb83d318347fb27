import { NotYetStack } from "@/app/shared/NotYetStack";
import { lazyStack, modals, type RootRoute } from "@/navigation/rootRoutes";

const SettingsStack = lazyStack(() => import("./stack/SettingsStackScreen"));

export const settingsRoutes: RootRoute[] = [
  ...modals({
    RootSettings: SettingsStack,
    HomeLocationSettings: SettingsStack,
    RootTutorialHomeLocation: SettingsStack,
    RootVoiceAssistant: NotYetStack,
    RootAlexaAppToTaveloAppLinking: NotYetStack,
    RootZeelLinking: NotYetStack,
  }),
  { name: "RootPelmoriaGlimmoraStartup", group: "fade", component: NotYetStack },
];
