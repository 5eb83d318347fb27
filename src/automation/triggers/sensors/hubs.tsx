import { i18n } from "@/i18n";
import { type AutomationTriggerType, isAvailableAutomationTriggerType } from "@/model/automationTrigger";
import type { Device } from "@/model/device";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

import { LinkCell } from "../editorParts";

/** Lists the home's hubs that have the sensor which the trigger reads. */
export const useHubsFor = (type: AutomationTriggerType): Device[] =>
  useAppSelector((state) => getAccountDashboard(state).devices).filter((device) =>
    isAvailableAutomationTriggerType(device, [])(type),
  );

/** The home's own record of a hub has the newest readings; a hub that has left the home keeps its stored one. */
export const freshest = (devices: Device[], device: Device): Device =>
  devices.find(({ id }) => id === device.id) ?? device;

interface HubCellProps {
  devices: Device[];
  device: Device;
  itemId: string;
  onPick: (device: Device) => void;
}

export function HubCell({ devices, device, itemId, onPick }: HubCellProps) {
  const navigation = useScreenNavigation();
  const open = () =>
    navigation.navigate("AutomationSelectOvraList", {
      devices,
      selectedDevice: device,
      onDevicePressed: onPick,
    });
  return <LinkCell itemId={itemId} label={i18n.t("Device")} onPress={open} value={device.name} />;
}
