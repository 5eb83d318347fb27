import { cards, modals, type RootRoute } from "@/navigation/rootRoutes";
import type { HostedScreens } from "@/navigation/screens";
import { lazyStack } from "@/ui/stack/lazyStack";

const editorStacks = () => import("./editor/editorStacks");

const EditorCard = lazyStack(async () => ({ default: (await editorStacks()).EditorCardStack }), {
  ahead: true,
});
const EditorSheet = lazyStack(async () => ({ default: (await editorStacks()).EditorSheetStack }));

export const automationRoutes: RootRoute[] = [
  ...modals({
    RootIntroduceAirConAutomation: lazyStack(() => import("./guides/IntroductionStack")),
    RootAddAutomation: EditorSheet,
    RootTutorialAutomation: EditorSheet,
    RootStackAutomationReorder: lazyStack(() => import("./list/ReorderStack")),
    RootAutomationSharedLanding: lazyStack(() => import("./sharing/LandingStack")),
    InvalidLink: lazyStack(() => import("./sharing/InvalidLinkStack")),
  }),
  ...cards({
    AutomationAdd: EditorCard,
    AutomationEdit: EditorCard,
    AutomationTutorial: EditorCard,
    AutomationSuggested: EditorCard,
  }),
];

/** The tab bar shows this stack. */
export const AutomationsTabStack = lazyStack(() => import("./list/AutomationsTabStack"), { ahead: true });

/** The stacks of other subsystems host these screens. */
export const automationScreens: HostedScreens = {};
