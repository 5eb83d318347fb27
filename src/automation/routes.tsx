import { NotYetStack } from "@/app/shared/NotYetStack";
import { cards, modals, type RootRoute } from "@/navigation/rootRoutes";

export const automationRoutes: RootRoute[] = [
  ...modals({
    RootIntroduceAirConAutomation: NotYetStack,
    RootAddAutomation: NotYetStack,
    RootTutorialAutomation: NotYetStack,
    RootStackAutomationReorder: NotYetStack,
    RootAutomationSharedLanding: NotYetStack,
    InvalidLink: NotYetStack,
  }),
  ...cards({
    AutomationAdd: NotYetStack,
    AutomationEdit: NotYetStack,
    AutomationTutorial: NotYetStack,
    AutomationSuggested: NotYetStack,
    AutomationEVCD: NotYetStack,
    AutomationEcoCute: NotYetStack,
    AutomationStorageBattery: NotYetStack,
    AutomationJepx: NotYetStack,
    AutomationJepxNotification: NotYetStack,
  }),
];

/** What the tab bar shows. */
export const AutomationsTabStack = NotYetStack;
