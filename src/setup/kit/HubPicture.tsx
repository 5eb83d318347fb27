import { useIsFocused } from "@react-navigation/native";

import type { DeviceColor, DeviceModel } from "@/model/device";
import { RestoreAnimation } from "@/ui/sheets/RestoreAnimation";

import { FAMILIES, HubDrawing } from "../shared/hubs/drawings";
import { ImageBackgroundColor } from "../shared/SetupPage";
import { type HubState, lightAnimation } from "./lights";

export const YELLOW_LIGHT = "#FFC308";

interface HubPictureProps {
  model: DeviceModel;
  color?: DeviceColor;
  state: HubState;
}

/** The hub's light looks as the real one does at this step. */
export function HubPicture({ model, color = "white", state }: HubPictureProps) {
  const isFocused = useIsFocused();
  const family = FAMILIES[model];
  if (!family) return null;
  const blinking = lightAnimation(family, state, color);
  const light = state === "waitingWiFi" && !blinking ? YELLOW_LIGHT : undefined;
  return (
    <ImageBackgroundColor
      drawing={<HubDrawing color={color} family={family} light={light} showsReset={state === "reset"} />}
    >
      {blinking && isFocused && <RestoreAnimation autoPlay source={blinking} />}
    </ImageBackgroundColor>
  );
}
