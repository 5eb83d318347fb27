import { NotYetStack } from "@/app/shared/NotYetStack";
import { modals, type RootRoute } from "@/navigation/rootRoutes";

export const applianceSetupRoutes: RootRoute[] = [
  ...modals({
    RootAddAppliance: NotYetStack,
    RootACRegistrationStep: NotYetStack,
    RootTutorialAppliance: NotYetStack,
    RootEditAppliance: NotYetStack,
    EditSignalButton: NotYetStack,
    RootAddSmartMeter: NotYetStack,
    RootTutorialSmartMeter: NotYetStack,
    RootAddEchonetLite: NotYetStack,
  }),
];
