import type { ComponentType } from "react";

import { smartMeterHubChoice } from "@/appliance_setup/shared/openers";
import type { PictureProps } from "@/assets/pictures";
import {
  ApplianceTutorialPicture,
  AutomationTutorialPicture,
  HomeLocationTutorialPicture,
  SceneTutorialPicture,
  SmartMeterTutorialPicture,
} from "@/assets/tutorialPictures";
import type { TextKey } from "@/i18n";
import type { Home } from "@/model/home";
import type { Navigation } from "@/navigation/params";
import { RouteName } from "@/navigation/routeNames";

import type { TutorialType } from "../params";

interface Tutorial {
  title: TextKey;
  body: TextKey;
  Picture: ComponentType<PictureProps>;
  buttonLabel: TextKey;
  /** Opens the screen, in the stack that shows the tutorial, where the step is carried out. */
  proceed: (navigation: Navigation, home: Home | undefined) => void;
}

export const TUTORIALS: Record<TutorialType, Tutorial> = {
  appliance: {
    title: "Operate even old appliances",
    body: "Register the appliances that have an infrared remote control.\nThen control them all from your smartphone.",
    Picture: ApplianceTutorialPicture,
    buttonLabel: "Add new appliance",
    proceed: ({ navigate }) => navigate(RouteName.SelectApplianceCategory, { isFromTutorial: true }),
  },
  home_location: {
    title: "Home related automatic operations",
    body: "Set up your home location to make automations even more convenient.",
    Picture: HomeLocationTutorialPicture,
    buttonLabel: "Set up home location",
    proceed: ({ navigate }, home) => home && navigate(RouteName.HomeLocation, { home, isFromTutorial: true }),
  },
  automation: {
    title: "More convenience in everyday life",
    body: "Let Ovra take over your routine operations.\nAutomation makes life more comfortable.",
    Picture: AutomationTutorialPicture,
    buttonLabel: "Add new automation",
    proceed: ({ navigate }) => navigate(RouteName.AutomationNew, { isFromTutorial: true }),
  },
  scene: {
    title: "Multiple operations at once",
    body: "For example, switch off the air conditioner and the lights together when you leave the house.\nSet a scene and operate them all at once.",
    Picture: SceneTutorialPicture,
    buttonLabel: "Add new scene",
    proceed: ({ navigate }) => navigate(RouteName.AddScene, { isFromTutorial: true }),
  },
  smart_meter: {
    title: "Estimate and visualize electricity bill",
    body: "Set up a smart meter to check your electricity bill and power consumption.\nSee your electricity at a glance and save it smartly.",
    Picture: SmartMeterTutorialPicture,
    buttonLabel: "Connect to smart meter",
    proceed: ({ navigate }, home) => navigate(RouteName.AddSmartMeter, smartMeterHubChoice(home, false)),
  },
};
