import { applianceControlRoutes } from "@/appliance_control/routes";
import { applianceSetupRoutes } from "@/appliance_setup/routes";
import { automationRoutes } from "@/automation/routes";
import { blufiRoutes } from "@/blufi/routes";
import { controlRoutes } from "@/control/routes";
import { energyRoutes } from "@/energy/routes";
import { energyAutomationRoutes } from "@/energy_automation/routes";
import { homesRoutes } from "@/homes/routes";
import type { RootRoute } from "@/navigation/rootRoutes";
import { partnerSetupRoutes } from "@/partner_setup/routes";
import { settingsRoutes } from "@/settings/routes";
import { setupRoutes } from "@/setup/routes";
import { tariffsRoutes } from "@/tariffs/routes";

/** What a signed-in user can open from anywhere, beside the tabs. */
export const subsystemRoutes: RootRoute[] = [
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
