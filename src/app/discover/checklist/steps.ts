import { GAScreenItemID } from "@/api/analytics";
import type { TextKey } from "@/i18n";
import type { Home } from "@/model/home";
import { IconName } from "@/model/iconNames";
import { openIn, openScreen } from "@/navigation/go";

export interface Step {
  label: TextKey;
  description: TextKey;
  iconName: IconName;
  itemId: string;
  openTutorial: () => void;
  /** A finished step offers this button. */
  again?: { label: TextKey; open: (home: Home) => void };
}

const itemId = GAScreenItemID.SetupChecklist_Cell;

export const STEPS: Partial<Record<string, Step>> = {
  appliance_registered: {
    label: "APPLIANCES_CHECKLIST_LABEL",
    description: "Set up appliances to control from Ovra",
    iconName: IconName.Control,
    itemId,
    openTutorial: () => openIn("RootTutorialAppliance", "SetupTutorial", { tutorialType: "appliance" }),
    again: { label: "Add another appliance", open: () => openScreen("RootAddAppliance") },
  },
  home_location_registered: {
    label: "Home Location",
    description: "Automate according to where you live",
    iconName: IconName.ControlHome,
    itemId,
    openTutorial: () =>
      openIn("RootTutorialHomeLocation", "SetupTutorial", { tutorialType: "home_location" }),
    again: {
      label: "View home location",
      open: (home) => openIn("HomeLocationSettings", "HomeLocation", { home, isFromDiscover: true }),
    },
  },
  automation_registered: {
    label: "Automation",
    description: "Operate appliances according to your lifestyle",
    iconName: IconName.Automation,
    itemId,
    openTutorial: () => openIn("RootTutorialAutomation", "SetupTutorial", { tutorialType: "automation" }),
    again: {
      label: "Add another automation",
      open: () => openIn("RootAddAutomation", "AutomationNew", { isFromDiscover: true }),
    },
  },
  scene_registered: {
    label: "Scene",
    description: "Run a chain of actions",
    iconName: IconName.ControlPlay,
    itemId,
    openTutorial: () => openIn("RootTutorialScene", "SetupTutorial", { tutorialType: "scene" }),
    again: {
      label: "Add another scene",
      open: () => openIn("RootAddScene", "AddScene", {}),
    },
  },
  smart_meter_registered: {
    label: "Smart meter",
    description: "Set up your smart meter",
    iconName: IconName.ApplianceSmartMeter,
    itemId: GAScreenItemID.SetupChecklist_SmartMeter_Cell,
    openTutorial: () => openIn("RootTutorialSmartMeter", "SetupTutorial", { tutorialType: "smart_meter" }),
  },
};
