/*
 * Shows the hub of an appliance as a plain cell, or as a pressable one with a chevron if the
 * appliance may move to another hub.
 */
import type { Device } from "@/model/device";
import { OneLineCell, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon, DeviceIcon } from "@/ui/icons";

interface SelectDeviceProps {
  appliance: { device: Device };
  canTransfer?: boolean;
  /**
   * This has no effect unless `canTransfer` is true.
   */
  onSelectDevicePressed?: () => void;
}

/** This cell names an appliance's hub and belongs in a `CellGroup`. */
export function SelectDevice({
  appliance: { device },
  canTransfer,
  onSelectDevicePressed,
}: SelectDeviceProps) {
  const cell = { label: device.name, leftElement: <DeviceIcon device={device} /> };
  if (!canTransfer) return <OneLineCell {...cell} />;
  return <OneLineTouchableCell {...cell} onPress={onSelectDevicePressed} rightElement={<ChevronIcon />} />;
}
