import {
  type AutomationTriggerType,
  automationTriggerTypeList,
  isAvailableAutomationTriggerType,
} from "@/model/automationTrigger";
import type { HomeDashboard } from "@/model/home";

/** One editor serves a type and its counterpart, so the list has one row for both. */
const isCounterpart = (type: string) => type.endsWith("_under") || type.startsWith("location_exit");

/** A home's hubs and appliances decide which kinds of trigger are offered. */
export function offeredTriggerTypes({
  devices,
  controls,
}: Pick<HomeDashboard["dashboard"], "devices" | "controls">): AutomationTriggerType[] {
  const hubs = {
    capabilityIncludes: (flag: number) => devices.some((device) => device.capabilityIncludes(flag)),
  };
  const appliances = controls.flatMap((item) => (item.type === "appliance" ? [item.payload] : []));
  const available = automationTriggerTypeList.filter(isAvailableAutomationTriggerType(hubs, appliances));
  return available.filter(
    (type) => !isCounterpart(type) && !(type === "nonmovement" && available.includes("movement")),
  );
}
