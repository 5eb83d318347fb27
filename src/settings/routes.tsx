/*
 * Registers the routes that settings adds to the root navigator, and the screens it lends to other
 * stacks. Each module is loaded through a dynamic import, so its code is not evaluated at
 * start-up.
 */
import { modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyScreen, lazyStack, lazyView } from "@/ui/stack/lazyStack";

/**
 * The keys given to modals are route names, so renaming one breaks navigation calls that use it.
 */
export const settingsRoutes: RootRoute[] = [
  ...modals({
    RootVoiceAssistant: lazyStack(() => import("./alexa/VoiceAssistantStackScreen")),
    RootAlexaAppToTaveloAppLinking: lazyStack(() => import("./alexa/AlexaAppToTaveloStackScreen")),
    RootZeelLinking: lazyStack(() => import("./retailer/ZeelLinkingStackScreen")),
  }),
  {
    name: "RootPelmoriaGlimmoraStartup",
    group: "fade",
    // A header and a spinner would flash before the greeting.
    component: lazyView(async () => (await import("./utility/PelmoriaGlimmoraStartupStackScreen")).default),
  },
];

/** The stacks of other subsystems host these screens. */
export const settingsScreens: HostedScreens = {
  ConfirmDeleteAccount: lazyScreen(
    async () => (await import("./delete_account/ConfirmDeleteAccountScreen")).ConfirmDeleteAccountScreen,
  ),
};
