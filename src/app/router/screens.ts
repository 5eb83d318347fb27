import { applianceControlScreens } from "@/appliance_control/routes";
import { applianceSetupScreens } from "@/appliance_setup/routes";
import { automationScreens } from "@/automation/routes";
import { energyScreens } from "@/energy/routes";
import { energyAutomationScreens } from "@/energy_automation/routes";
import { homesScreens } from "@/homes/routes";
import { registerScreens } from "@/navigation/screens";
import { partnerSetupScreens } from "@/partner_setup/routes";
import { settingsScreens } from "@/settings/routes";
import { setupScreens } from "@/setup/routes";
import { tariffsScreens } from "@/tariffs/routes";
import { lazyScreen } from "@/ui/stack/lazyStack";

/** Registers the screens that appear in the stacks of other subsystems. */
export const fillScreens = () =>
  registerScreens({
    SetupTutorial: lazyScreen(
      async () => (await import("../tutorial/SetupTutorialScreen")).SetupTutorialScreen,
    ),
    ...applianceControlScreens,
    ...applianceSetupScreens,
    ...automationScreens,
    ...energyScreens,
    ...energyAutomationScreens,
    ...homesScreens,
    ...partnerSetupScreens,
    ...settingsScreens,
    ...setupScreens,
    ...tariffsScreens,
  });
