import Svg from "react-native-svg";

import type { Device, DeviceColor, DeviceModel } from "@/model/device";

import { FAMILIES, HubDrawing } from "./hubs/drawings";

/** The picture shows a close-up of a hub of this model. */
export function ModelImage({
  model,
  color,
  size,
}: {
  model: DeviceModel;
  color?: DeviceColor;
  size: number;
}) {
  const family = FAMILIES[model];
  if (!family) return null;
  return (
    <Svg aria-hidden height={size} viewBox="25 25 150 150" width={size}>
      <HubDrawing color={color} family={family} />
    </Svg>
  );
}

export const SetupCompleteImage = ({ device, size = 160 }: { device: Device; size?: number }) => (
  <ModelImage color={device.color()} model={device.model()} size={size} />
);
