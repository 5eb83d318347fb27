import { useIsFocused } from "@react-navigation/native";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Canvas } from "@/assets/pictures";
import type { DeviceColor, DeviceModel } from "@/model/device";
import { ScreenPicture } from "@/ui/screen";
import { RestoreAnimation } from "@/ui/sheets/RestoreAnimation";
import { CommonColors, useTheme } from "@/ui/theme";

import { FAMILIES, type Family, HubDrawing, SQUARE } from "../shared/hubs/drawings";
import { type HubState, lightAnimation } from "./lights";
import { useBlockGap } from "./texts";

export const YELLOW_LIGHT = "#FFC308";

const SIZES: Partial<Record<Family, number>> = { mini2: 253, tivan: 200 };

interface BackdropProps {
  size?: number;
  color?: string;
  /** These SVG elements are drawn in the same square as the hubs' drawings. */
  drawing: ReactNode;
  children?: ReactNode;
}

/** The picture lies on a disc. As a child of `Screen` it shrinks before texts are cut. */
export function ImageBackgroundColor({ size = 288, color, drawing, children }: BackdropProps) {
  const { container } = useTheme().themeColors.surface;
  const marginTop = useBlockGap();
  return (
    <ScreenPicture height={size} minHeight={112} style={{ marginTop }} width={size}>
      <View
        aria-hidden
        style={{ flex: 1, borderRadius: size / 2, overflow: "hidden", backgroundColor: color ?? container }}
      >
        <Canvas height={size} size={[SQUARE, SQUARE]} width={size}>
          {drawing}
        </Canvas>
        <View style={StyleSheet.absoluteFill}>{children}</View>
      </View>
    </ScreenPicture>
  );
}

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
      color={family === "tivan" ? CommonColors.taveloBlue.taveloBlue50 : undefined}
      drawing={<HubDrawing color={color} family={family} light={light} showsReset={state === "reset"} />}
      size={state === "setup" ? 200 : SIZES[family]}
    >
      {blinking && isFocused && <RestoreAnimation autoPlay source={blinking} />}
    </ImageBackgroundColor>
  );
}
