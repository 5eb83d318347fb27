import type { ReactNode } from "react";
import { Circle, G, Path, Rect } from "react-native-svg";

import { AirConditioner, Glyph, Hub, pictureColors, round, usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { IconName } from "@/model/iconNames";

const light = pictureColors("light");

/** The alarm clock shows seven o'clock. It is 70 wide and placed by its centre. */
const Clock = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Path {...round} d="M-17 26L-23 36M17 26L23 36" stroke={light.ink} strokeWidth={5} />
    <Path {...round} d="M-30 -22L-19 -32M30 -22L19 -32" stroke={light.sun} strokeWidth={10} />
    <Circle fill={light.paper} r={29} stroke={light.ink} strokeWidth={5} />
    <Path {...round} d="M0 -19V0L-7 12" stroke={light.ink} strokeWidth={4} />
  </G>
);

const Breeze = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <Path
    {...round}
    d="M0 0q-6 8 0 16t0 16M24 0q-6 8 0 16t0 16M48 0q-6 8 0 16t0 16"
    stroke={color}
    strokeWidth={4}
    transform={`translate(${x} ${y})`}
  />
);

/** The clock strikes and the air conditioner starts. It stands on light sand in both themes. */
export const IntroductionPicture = () => (
  <Canvas size={[256, 176]}>
    <AirConditioner colors={light} scale={1.5} x={112} y={6} />
    <Breeze color={light.aqua} x={157} y={62} />
    <Clock x={56} y={130} />
    <Hub colors={light} x={160} y={128} />
    <Rect fill={light.wood} height={6} rx={3} width={248} x={4} y={168} />
  </Canvas>
);

/** A clock leads to a breeze. The banner is light blue in both themes. */
export const AutomationBannerIllust = () => (
  <Canvas size={[234, 92]}>
    <Clock x={38} y={48} />
    <Path {...round} d="M88 48H120M110 38L120 48L110 58" stroke={light.ink} strokeWidth={4} />
    <AirConditioner colors={light} x={140} y={12} />
    <Breeze color={light.paper} x={162} y={52} />
  </Canvas>
);

/** The sketch shows the top of a phone's screen. Bars stand for its texts, so it serves every language. */
function Sketch({ children }: { children: ReactNode }) {
  const colors = usePictureColors();
  return (
    <Canvas size={[343, 168]} width="100%">
      <Rect fill={colors.wall} height={168} rx={16} width={343} />
      <Path d="M72 168V42a26 26 0 0 1 26-26h147a26 26 0 0 1 26 26V168Z" fill={colors.ink} />
      <Path d="M79 168V43a20 20 0 0 1 20-20h145a20 20 0 0 1 20 20V168Z" fill={colors.shade} />
      {children}
    </Canvas>
  );
}

function Bar({ x, y, width }: { x: number; y: number; width: number }) {
  return <Rect fill={usePictureColors().soft} height={6} rx={3} width={width} x={x} y={y - 3} />;
}

function Row({ y, glyph }: { y: number; glyph: IconName }) {
  const colors = usePictureColors();
  return (
    <>
      <Rect fill={colors.paper} height={36} rx={9} width={165} x={89} y={y} />
      <Glyph color={colors.ink} name={glyph} size={18} x={101} y={y + 9} />
      <Bar width={72} x={136} y={y + 18} />
    </>
  );
}

/** The plus sign marks where the user is to tap. */
const Tap = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle fill={light.aqua} opacity={0.35} r={19} />
    <Circle fill={light.aqua} r={12} />
    <Path {...round} d="M-5 0H5M0 -5V5" stroke={light.ink} strokeWidth={2.5} />
  </G>
);

export const HowItWorks1 = () => (
  <Sketch>
    <Bar width={52} x={99} y={52} />
    <Row glyph={IconName.TempHigh} y={80} />
    <Row glyph={IconName.Location} y={124} />
    <Tap x={236} y={52} />
  </Sketch>
);

export const HowItWorks2 = () => (
  <Sketch>
    <Bar width={36} x={99} y={48} />
    <Row glyph={IconName.Plus} y={60} />
    <Tap x={110} y={78} />
    <Bar width={36} x={99} y={112} />
    <Row glyph={IconName.Plus} y={124} />
  </Sketch>
);

export const HowItWorks3 = () => (
  <Sketch>
    <Bar width={36} x={99} y={48} />
    <Row glyph={IconName.Time} y={60} />
    <Bar width={36} x={99} y={112} />
    <Row glyph={IconName.Plus} y={124} />
    <Tap x={110} y={142} />
  </Sketch>
);
