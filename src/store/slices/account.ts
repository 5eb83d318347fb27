import type { Automation, AutomationRecommendation } from "@/model/automation";
import type { AutomationEnergy } from "@/model/energyAutomation";
import {
  type AccountSettings,
  type Dashboard,
  getInitialSettings,
  type Home,
  type HomeDashboard,
  type User,
} from "@/model/home";
import { Discover } from "@/model/values";

export type SelectedTheme = "light" | "dark" | "device_settings";
export type ShownTheme = "light" | "dark";
export type LocationStatus = "granted" | "limited" | "denied" | "blocked" | "unavailable";

export interface Rules {
  home_appliances: Automation[];
  energy: AutomationEnergy[];
  recommendations: AutomationRecommendation[];
}

export interface EchonetLiteStateError {
  applianceId: string;
  props: string[];
  type: string;
}

export interface AccountState {
  homes: HomeDashboard[];
  home?: Home;
  user?: Partial<User>;
  news?: Dashboard["news"];
  rules: Rules;
  geofenceAutomationsFromEachHome: Automation[];
  discover: Discover;
  settings: AccountSettings;
  selectedTheme: SelectedTheme;
  currentTheme: ShownTheme;
  locationStatus?: LocationStatus;
  dev?: Dashboard["dev"];
  splashScreen?: string;
  itemViewed?: Record<string, true>;
  echonetLiteStateError?: EchonetLiteStateError;
}

export const emptyRules = (): Rules => ({ home_appliances: [], energy: [], recommendations: [] });

export const initialAccountState: AccountState = {
  homes: [],
  rules: emptyRules(),
  geofenceAutomationsFromEachHome: [],
  discover: new Discover({
    news: [],
    setup_checklist: {
      appliance_registered: false,
      home_location_registered: false,
      automation_registered: false,
      scene_registered: false,
      smart_meter_registered: false,
    },
    tips: [],
    supported_devices: [],
  }),
  settings: getInitialSettings(),
  selectedTheme: "light",
  currentTheme: "light",
  locationStatus: "unavailable",
  dev: { staff: false },
};
