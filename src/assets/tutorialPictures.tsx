/*
 * Draws the pictures of the tutorials, all on a canvas of the same size and in the colours from
 * `usePictureColors`. They build on `Canvas` and the furniture pieces, with icons as glyphs
 * between them. What stands inside a `Phone` is placed from the phone's own corner and not from
 * that of the canvas.
 */
import { Circle, G, Path, Rect } from "react-native-svg";

import { IconName } from "@/model/iconNames";

import { AirConditioner, Glyph, Hub, Lamp, Phone, Television, usePictureColors } from "./furniture";
import { Canvas, type PictureProps } from "./pictures";

/**
 * `as const` keeps this a pair, as `Canvas` demands for its `size`; a plain array would be typed
 * as a list of any length.
 */
const SIZE = [280, 200] as const;

export function ApplianceTutorialPicture(props: PictureProps) {
  const colors = usePictureColors();
  return (
    <Canvas size={SIZE} {...props}>
      <Phone x={10} y={38} colors={colors}>
        {[20, 46, 72].map((y) => (
          <G key={y}>
            <Rect x={12} y={y} width={20} height={20} rx={5} fill={colors.aqua} />
            <Rect x={38} y={y} width={20} height={20} rx={5} fill={colors.shade} />
          </G>
        ))}
      </Phone>
      <Hub x={104} y={100} colors={colors} />
      <AirConditioner x={170} y={16} scale={1.1} colors={colors} />
      <Television x={172} y={66} scale={0.95} colors={colors} />
      <Path d="M172 150H270" stroke={colors.wood} strokeWidth={5} strokeLinecap="round" />
      <Glyph name={IconName.ApplianceFan} x={200} y={158} size={40} color={colors.ink} />
    </Canvas>
  );
}

export function HomeLocationTutorialPicture(props: PictureProps) {
  const colors = usePictureColors();
  // The roads are drawn after the two tinted areas, so they run across them. The tip of the pin is
  // at (140, 138), inside the pale circle around (140, 132). The head of the pin is a half circle
  // around (140, 74), and the glyph's start is its middle less half its size, so x is 140 - 22 =
  // 118.
  return (
    <Canvas size={SIZE} {...props}>
      <Rect x={20} y={30} width={240} height={160} rx={20} fill={colors.shade} />
      <Path d="M150 30H240Q260 30 260 50V90L196 104Z" fill={colors.leaf} opacity={0.6} />
      <Path d="M20 150Q80 130 128 190H40Q20 190 20 170Z" fill={colors.aqua} opacity={0.6} />
      <Path d="M20 92L260 128M92 30L132 190M212 30L192 190" stroke={colors.paper} strokeWidth={9} />
      <Circle cx={140} cy={132} r={46} fill={colors.aqua} opacity={0.3} />
      <Path d="M140 138C112 106 104 92 104 74A36 36 0 0 1 176 74C176 92 168 106 140 138Z" fill={colors.ink} />
      <Glyph name={IconName.ControlHome} x={118} y={50} size={44} color={colors.paper} />
    </Canvas>
  );
}

export function AutomationTutorialPicture(props: PictureProps) {
  const colors = usePictureColors();
  // The names also serve as React keys below, so no icon may appear twice.
  const steps = [IconName.Time, IconName.Ovra, IconName.ApplianceSplitAC];
  // The dotted line comes first, so the circles cover it and it shows only between them. The
  // circles stand 92 apart, at x 48, 140 and 232, and the middle one is larger. A glyph starts at
  // its circle's centre less half its own size: 48 - 16 = 32 for the small ones and 48 - 24 = 24
  // for the large one, before the step is added.
  return (
    <Canvas size={SIZE} {...props}>
      <Path
        d="M50 100H230"
        stroke={colors.aqua}
        strokeWidth={5}
        strokeDasharray="2 11"
        strokeLinecap="round"
      />
      {steps.map((name, index) => (
        <G key={name}>
          <Circle
            cx={48 + index * 92}
            cy={100}
            r={index === 1 ? 38 : 28}
            fill={index === 1 ? colors.ink : colors.shade}
          />
          <Glyph
            name={name}
            x={(index === 1 ? 24 : 32) + index * 92}
            y={index === 1 ? 76 : 84}
            size={index === 1 ? 48 : 32}
            color={index === 1 ? colors.paper : colors.ink}
          />
        </G>
      ))}
      <Glyph name={IconName.WeatherSunny} x={30} y={22} size={36} color={colors.sun} />
      <Glyph name={IconName.ControlsModeCool} x={214} y={146} size={34} color={colors.aqua} />
    </Canvas>
  );
}

export function SceneTutorialPicture(props: PictureProps) {
  const colors = usePictureColors();
  // Dashes one unit long with round caps look like dots. The three lines leave the phone close
  // together and spread to y 50, 104 and 146, one for each appliance on the right.
  return (
    <Canvas size={SIZE} {...props}>
      <Phone x={20} y={30} scale={1.1} colors={colors}>
        <Circle cx={35} cy={65} r={22} fill={colors.aqua} />
        <Glyph name={IconName.ControlPlay} x={20} y={50} size={30} color={colors.ink} />
      </Phone>
      <Path
        d="M108 90Q136 50 160 50M108 104H160M108 118Q136 146 160 146"
        fill="none"
        stroke={colors.aqua}
        strokeWidth={4}
        strokeDasharray="1 9"
        strokeLinecap="round"
      />
      <AirConditioner x={172} y={36} colors={colors} />
      <Television x={176} y={78} scale={0.62} colors={colors} />
      <Lamp x={178} y={136} scale={0.55} colors={colors} />
    </Canvas>
  );
}

export function SmartMeterTutorialPicture(props: PictureProps) {
  const colors = usePictureColors();
  // The bars of the chart share the baseline y 108, since each starts at 108 less its height; the
  // one of 40 starts at 68. The heights are the React keys as well, so they have to differ. The
  // highlight goes by position, not by value: index 3 is the tallest bar only as long as the list
  // keeps this order.
  return (
    <Canvas size={SIZE} {...props}>
      <Rect x={24} y={52} width={84} height={112} rx={14} fill={colors.soft} />
      <Rect x={36} y={66} width={60} height={30} rx={5} fill={colors.paper} />
      <Path
        d="M48 75V87M60 75V87M72 75V87M84 75V87"
        stroke={colors.ink}
        strokeWidth={6}
        strokeLinecap="round"
      />
      <Glyph name={IconName.Energy} x={46} y={108} size={40} color={colors.sun} />
      <Path
        d="M118 108H146"
        stroke={colors.aqua}
        strokeWidth={5}
        strokeDasharray="1 10"
        strokeLinecap="round"
      />
      <Phone x={160} y={18} scale={1.3} colors={colors}>
        <Circle cx={35} cy={38} r={15} fill={colors.sun} />
        <Path
          d="M29 30L35 38L41 30M35 38V47M30 38.5H40M30 43H40"
          fill="none"
          stroke={colors.ink}
          strokeWidth={2}
          strokeLinecap="round"
        />
        {[18, 30, 24, 40, 32].map((height, index) => (
          <Rect
            key={height}
            x={13 + index * 9.4}
            y={108 - height}
            width={6}
            height={height}
            rx={2}
            fill={index === 3 ? colors.sun : colors.aqua}
          />
        ))}
      </Phone>
    </Canvas>
  );
}
