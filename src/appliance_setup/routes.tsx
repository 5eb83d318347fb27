import { NotYetStack } from "@/app/shared/NotYetStack";
import { lazyStack, modals, type RootRoute } from "@/navigation/rootRoutes";

export const applianceSetupRoutes: RootRoute[] = [
  ...modals({
    RootAddAppliance: NotYetStack,
    RootACRegistrationStep: NotYetStack,
    RootTutorialAppliance: NotYetStack,
    RootEditAppliance: NotYetStack,
    EditSignalButton: lazyStack(() => import("./edit_signal/EditSignalStackScreen")),
    RootAddSmartMeter: NotYetStack,
    RootTutorialSmartMeter: NotYetStack,
    RootAddEchonetLite: NotYetStack,
  }),
];
