import { lazyScreen, type Rows } from "@/ui/stack";

const screens = () => import("./triggerScreens");

export const triggerRows = {
  AutomationTriggers: {
    screen: lazyScreen(async () => (await screens()).AutomationsTriggerListScreen),
    title: "Select Trigger",
  },
  AutomationTriggersSelectable: {
    screen: lazyScreen(async () => (await screens()).AutomationsTriggerListSelectableScreen),
    title: "Select Trigger",
  },
  AutomationTriggerEditWrap: {
    screen: lazyScreen(async () => (await screens()).AutomationTriggerEditWrapScreen),
    title: "When to Control Appliance",
  },
  AutomationTimeAndDaySubTrigger: {
    screen: lazyScreen(async () => (await screens()).AutomationTimeAndDaySubTriggerScreen),
    title: "Time & Day",
  },
  AutomationSelectOvraList: {
    screen: lazyScreen(async () => (await screens()).AutomationSelectOvraListScreen),
    title: "Select Ovra",
  },
  AutomationSelectSmartMeterList: {
    screen: lazyScreen(async () => (await screens()).AutomationSelectSmartMeterListScreen),
    title: "Select Smart meter",
  },
} satisfies Rows;
