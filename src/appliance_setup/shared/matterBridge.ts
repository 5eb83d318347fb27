import { i18n } from "@/i18n";
import { type Device, DeviceCapability } from "@/model/device";
import type { ControlItem, ControlItemAppliance } from "@/model/home";
import { Alert } from "@/platform/alert";

const DEFAULT_LIMIT = 3;

/** Tells how many appliances the hub may expose to Matter controllers. */
export const bridgedDevicesLimit = (hub: Device): number => hub.bridged_devices_limit || DEFAULT_LIMIT;

export const isExposed = ({ payload }: ControlItemAppliance): boolean =>
  payload.matter_bridged_device_state === "exposed";

/** Picks from a home's controls the appliances that this hub exposes to Matter, or could expose. */
export const extractMatterBridgeableAppliances = (
  hub: Device,
  controls: ControlItem[],
): ControlItemAppliance[] =>
  controls.filter(
    (item): item is ControlItemAppliance =>
      item.type === "appliance" &&
      item.payload.device.id === hub.id &&
      item.payload.matter_bridged_device_state !== undefined,
  );

export const getMatterBridgedAppliances = (hub: Device, controls: ControlItem[]): ControlItemAppliance[] =>
  extractMatterBridgeableAppliances(hub, controls).filter(isExposed);

/** The limit only matters on a hub that is paired with a Matter controller. */
export const exceedTheMaximumNumberOfAppliance = (hub: Device, exposed: ControlItemAppliance[]): boolean =>
  hub.capabilityIncludes(DeviceCapability.HasMatter) &&
  (hub.commissionee_fabrics?.length ?? 0) > 0 &&
  bridgedDevicesLimit(hub) <= exposed.length;

export function showSelectMatterBridgeApplianceAlert(
  hub: Device,
  onLater: () => void,
  onSelectNow: () => void,
) {
  Alert.alert(
    "",
    i18n.t(
      "Tavelo Ovra nano can operate up to {{bridged_devices_limit}} appliances per unit via Matter. Please select the desired appliances.",
      { bridged_devices_limit: bridgedDevicesLimit(hub) },
    ),
    [
      { text: i18n.t("Later"), style: "cancel", onPress: onLater },
      { text: i18n.t("Select Now"), onPress: onSelectNow },
    ],
  );
}
