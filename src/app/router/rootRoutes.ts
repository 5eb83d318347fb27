import { applianceControlRoutes } from "@/appliance_control/routes";
import { applianceSetupRoutes } from "@/appliance_setup/routes";
import { automationRoutes } from "@/automation/routes";
import { blufiRoutes } from "@/blufi/routes";
import { controlRoutes } from "@/control/routes";
import { energyRoutes } from "@/energy/routes";
import { energyAutomationRoutes } from "@/energy_automation/routes";
import { homesRoutes } from "@/homes/routes";
import { modals, type RootRoute } from "@/navigation/rootRoutes";
import { partnerSetupRoutes } from "@/partner_setup/routes";
import { settingsRoutes } from "@/settings/routes";
import { setupRoutes } from "@/setup/routes";
import { tariffsRoutes } from "@/tariffs/routes";
import { lazyStack } from "@/ui/stack/lazyStack";

import { BottomTabScreen } from "../tabs/BottomTabScreen";

const SettingsStack = lazyStack(() => import("../settings/SettingsStackScreen"));

/** A signed-in user can open these from anywhere. The tabs come first, since the first route is shown first. */
export const signedInRoutes: RootRoute[] = [
  { name: "RootTab", group: "tabs", component: BottomTabScreen },
  ...modals({
    RootSetupChecklist: lazyStack(() => import("../discover/checklist/SetupChecklistStackScreen")),
    InAppHelp: lazyStack(() => import("../help/InAppHelpStackScreen")),
    RootSettings: SettingsStack,
    HomeLocationSettings: SettingsStack,
    RootTutorialHomeLocation: SettingsStack,
  }),
  ...controlRoutes,
  ...applianceControlRoutes,
  ...energyRoutes,
  ...tariffsRoutes,
  ...automationRoutes,
  ...energyAutomationRoutes,
  ...blufiRoutes,
  ...setupRoutes,
  ...applianceSetupRoutes,
  ...partnerSetupRoutes,
  ...homesRoutes,
  ...settingsRoutes,
];

export const signInRoute: RootRoute = {
  name: "SetupRoot",
  group: "signIn",
  component: lazyStack(() => import("../sign_in/SetupStackScreen")),
};

export const serverMessageRoute: RootRoute = {
  name: "RootServerMessage",
  group: "serverMessage",
  component: lazyStack(() => import("../server_message/ServerMessageStackScreen")),
};
