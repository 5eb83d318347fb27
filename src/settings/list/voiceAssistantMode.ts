import { DeviceCapability } from "@/model/device";
import type { RootState } from "@/store/rootState";

/** Energy hubs are served by Alexa alone; a home without hubs by nobody. */
export function voiceAssistantMode({
  account,
}: Pick<RootState, "account">): "show_all" | "show_alexa_only" | undefined {
  const has = (capability: number) =>
    account.homes.some(({ dashboard }) =>
      dashboard.devices.some((device) => device.capabilityIncludes(capability)),
    );
  if (!account.user) return undefined;
  if (has(DeviceCapability.CanAddIRAppliance)) return "show_all";
  return has(DeviceCapability.CanAddPowerManagementDevice) ? "show_alexa_only" : undefined;
}
