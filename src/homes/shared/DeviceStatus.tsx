/*
 * Turns a hub into the props of a cell with its name, its icon and a line that says whether it is
 * online.
 */
import { i18n } from "@/i18n";
import { type Device, DeviceModel } from "@/model/device";
import { DeviceIcon } from "@/ui/icons";
import { DescriptionText } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

/**
 * `Unknown` is on the list as well, so a hub of a model that the app can't tell gets no status
 * line instead of a doubtful one.
 */
const SILENT_MODELS: DeviceModel[] = [
  DeviceModel.Unknown,
  DeviceModel.Ovra1stGen,
  DeviceModel.Ovra2ndGen,
  DeviceModel.OvraMini1stGen,
];

/** The early models don't tell the cloud whether they are online. */
export const hasOnlineStatus = (device: Device): boolean => !SILENT_MODELS.includes(device.model());

function DeviceStatus({ device }: { device: Device }) {
  // This has to come before `online` is read, or a silent model could be shown as offline.
  if (!hasOnlineStatus(device)) return null;
  if (!device.online) return <DescriptionText tone="secondary">{i18n.t("Status: Offline")}</DescriptionText>;
  return (
    <DescriptionText numberOfLines={1} tone="secondary">
      {i18n.t("Status: ")}
      <DescriptionText style={{ color: CommonColors.green.green300 }}>{i18n.t("Online")}</DescriptionText>
    </DescriptionText>
  );
}

/** Gives the props of a two-line cell that shows a hub. */
export const deviceCellProps = (device: Device) => ({
  label: device.name,
  description: <DeviceStatus device={device} />,
  leftElement: <DeviceIcon device={device} iconSize={32} />,
});
