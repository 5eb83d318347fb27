/*
 * Draws the four illustrations of the wizard as vector shapes on a shared canvas, 220 wide and 140
 * high. Shapes later in the markup cover earlier ones, so their order matters.
 */
import type { ReactNode } from "react";
import { Circle, Path, Rect } from "react-native-svg";

import { Glyph, pictureColors, round, WaterHeater } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { IconName } from "@/model/iconNames";

/**
 * Chosen once at load, so the pictures keep the light colours in any theme.
 */
const colors = pictureColors("light");

const Picture = ({ children }: { children: ReactNode }) => <Canvas size={[220, 140]}>{children}</Canvas>;

/**
 * `x` and `y` are the upper tip of the crescent. The lower one is 20 to the right and 24 down, so
 * a moon at 24, 42 ends at 44, 66.
 */
const Moon = ({ x, y }: { x: number; y: number }) => (
  <Path d={`M${x} ${y}a18 18 0 1 0 20 24a15 15 0 0 1 -20 -24Z`} fill={colors.ink} />
);

export const ShiftModePicture = () => (
  <Picture>
    <Moon x={24} y={42} />
    <Path {...round} d="M52 34Q110 -6 164 30M151 31L164 30L160 18" stroke={colors.aqua} strokeWidth={4} />
    <Circle cx={192} cy={56} fill={colors.sun} r={20} />
    <WaterHeater colors={colors} x={62} y={44} />
  </Picture>
);

export const StartTimePicture = () => (
  <Picture>
    <Circle cx={100} cy={76} fill={colors.paper} r={56} stroke={colors.ink} strokeWidth={6} />
    <Path d="M100 76L60 53A46 46 0 0 1 140 53Z" fill={colors.aqua} opacity={0.4} />
    <Path {...round} d="M100 38V76L76 62" stroke={colors.ink} strokeWidth={6} />
    <Moon x={186} y={12} />
  </Picture>
);

/**
 * The rim comes last to cover the bowl's top edge at y 80.
 */
export const MorningHotWaterPicture = () => (
  <Picture>
    <Circle cx={184} cy={28} fill={colors.sun} r={20} />
    <Path
      {...round}
      d="M80 62q-8 -10 0 -18t0 -18M110 62q-8 -10 0 -18t0 -18M140 62q-8 -10 0 -18t0 -18"
      stroke={colors.paper}
      strokeWidth={5}
    />
    <Path {...round} d="M66 122V134M154 122V134" stroke={colors.wood} strokeWidth={6} />
    <Path d="M40 80H180V92A34 34 0 0 1 146 126H74A34 34 0 0 1 40 92Z" fill={colors.paper} />
    <Rect fill={colors.ink} height={10} rx={5} width={156} x={32} y={74} />
  </Picture>
);

/**
 * The 36-wide check mark starts at 136, 22, which centres it on the circle at 154, 40.
 */
export const CompletePicture = () => (
  <Picture>
    <WaterHeater colors={colors} scale={1.3} x={44} y={14} />
    <Circle cx={154} cy={40} fill={colors.leaf} r={26} />
    <Glyph color={colors.paper} name={IconName.Check} size={36} x={136} y={22} />
  </Picture>
);
