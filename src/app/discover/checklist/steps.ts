import { GAScreenItemID } from "@/api/analytics";
import type { TutorialType } from "@/app/shared/tutorial";
import type { TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import type { Home } from "@/model/home";
import { RouteName } from "@/navigation/routeNames";

export interface Step {
  label: TextKey;
  description: TextKey;
  iconName: IconName;
  itemId: string;
  tutorial: { root: string; tutorialType: TutorialType };
  /** What a step that is done offers. */
  again?: { label: TextKey; root: string; target?: (home: Home | undefined) => object };
}

const itemId = GAScreenItemID.SetupChecklist_Cell;

export const STEPS: Partial<Record<string, Step>> = {
  appliance_registered: {
    label: "APPLIANCES_CHECKLIST_LABEL",
    description: "Set up appliances to control from Ovra",
    iconName: IconName.Control,
    itemId,
    tutorial: { root: "RootTutorialAppliance", tutorialType: "appliance" },
    again: { label: "Add another appliance", root: "RootAddAppliance" },
  },
  home_location_registered: {
    label: "Home Location",
    description: "Automate according to where you live",
    iconName: IconName.ControlHome,
    itemId,
    tutorial: { root: "RootTutorialHomeLocation", tutorialType: "home_location" },
    again: {
      label: "View home location",
      root: "HomeLocationSettings",
      target: (home) => ({ screen: RouteName.HomeLocation, params: { home, isFromDiscover: true } }),
    },
  },
  automation_registered: {
    label: "Automation",
    description: "Operate appliances according to your lifestyle",
    iconName: IconName.Automation,
    itemId,
    tutorial: { root: "RootTutorialAutomation", tutorialType: "automation" },
    again: {
      label: "Add another automation",
      root: "RootAddAutomation",
      target: () => ({ screen: RouteName.AutomationNew, params: { isFromDiscover: true } }),
    },
  },
  scene_registered: {
    label: "Scene",
    description: "Run a chain of actions",
    iconName: IconName.ControlPlay,
    itemId,
    tutorial: { root: "RootTutorialScene", tutorialType: "scene" },
    again: {
      label: "Add another scene",
      root: "RootAddScene",
      target: () => ({ screen: RouteName.AddScene, params: {} }),
    },
  },
  smart_meter_registered: {
    label: "Smart meter",
    description: "Set up your smart meter",
    iconName: IconName.ApplianceSmartMeter,
    itemId: GAScreenItemID.SetupChecklist_SmartMeter_Cell,
    tutorial: { root: "RootTutorialSmartMeter", tutorialType: "smart_meter" },
  },
};
