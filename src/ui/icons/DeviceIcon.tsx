import { type Device, DeviceModel, isOvraESeries } from "@/model/device";
import { IconName } from "@/model/iconNames";
import { useTheme } from "@/ui/theme";

import { Icon } from "./Icon";

interface Props {
  /** When a model is given, it takes precedence over the device. */
  selectDeviceModel?: DeviceModel;
  device?: Device;
  iconSize?: number;
  color?: string;
}

function deviceGlyph({ selectDeviceModel, device }: Props): IconName {
  if (selectDeviceModel === DeviceModel.Unknown) return IconName.Unknown;
  const isEnergyHub = selectDeviceModel ? isOvraESeries(selectDeviceModel) : device?.isPowerManagement();
  return isEnergyHub ? IconName.ApplianceOvraE : IconName.ApplianceOvra;
}

export function DeviceIcon(props: Props) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <Icon name={deviceGlyph(props)} size={props.iconSize || 24} color={props.color || primary.highEmphasis} />
  );
}
