import { DeviceCapability } from "@/model/device";
import type { RootState } from "@/store/rootState";

/** Energy hubs work with Alexa only, and an account without hubs is offered no assistant. */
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
