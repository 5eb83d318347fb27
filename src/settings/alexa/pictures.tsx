import { Circle, G, Path, Rect } from "react-native-svg";

import { Glyph, Hub, Phone, type PictureColors, usePictureColors } from "@/assets/furniture";
import { animation, circle, keys } from "@/assets/lottie";
import { Canvas, type PictureProps } from "@/assets/pictures";
import { IconName } from "@/model/iconNames";
import { CommonColors } from "@/ui/theme";

/** The smart speaker measures 56 by 92. */
const Speaker = ({ x, y, colors }: { x: number; y: number; colors: PictureColors }) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width={56} height={92} rx={16} fill={colors.ink} />
    <Path d="M13 13H43" stroke={colors.aqua} strokeWidth={5} strokeLinecap="round" />
    <Path
      d="M14 52H43M14 64H43M14 76H43"
      stroke={colors.soft}
      strokeWidth={4}
      strokeLinecap="round"
      strokeDasharray="0.1 9.3"
    />
  </G>
);

const Dots = ({ x, y, color }: { x: number; y: number; color: string }) =>
  [0, 16, 32].map((step) => <Circle key={step} cx={x + step} cy={y} r={4} fill={color} />);

const VOICE = [8, 18, 28, 14, 22, 8];

/** Somebody speaks, and the speaker passes it on to the hub. */
export function AlexaLinkingPicture(props: PictureProps) {
  const colors = usePictureColors();
  return (
    <Canvas size={[260, 190]} {...props}>
      <Rect x={26} y={6} width={104} height={54} rx={18} fill={colors.shade} />
      <Path d="M58 58L66 76L80 58Z" fill={colors.shade} />
      {VOICE.map((height, index) => (
        <Rect
          key={index}
          x={45 + index * 12}
          y={33 - height / 2}
          width={6}
          height={height}
          rx={3}
          fill={colors.ink}
        />
      ))}
      <Speaker x={38} y={90} colors={colors} />
      <Dots x={114} y={154} color={colors.aqua} />
      <Hub x={166} y={125} scale={1.4} colors={colors} />
      <Rect x={10} y={182} width={240} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}

/** The picture shows a speaker that asks for the home on the phone. */
export function AlexaAppPicture(props: PictureProps) {
  const colors = usePictureColors();
  return (
    <Canvas size={[240, 140]} {...props}>
      <Speaker x={22} y={40} colors={colors} />
      <Dots x={98} y={86} color={colors.aqua} />
      <Phone x={150} y={2} colors={colors}>
        <Glyph name={IconName.ControlHome} x={17} y={46} size={36} color={colors.ink} />
      </Phone>
      <Rect x={4} y={132} width={232} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}

const ripple = (first: number) =>
  circle(keys([first, 84], [first + 50, 140]), {
    stroke: CommonColors.aqua.aqua300,
    width: 4,
    opacity: keys([first, 0], [first + 12, 1], [first + 50, 0]),
  });

/** Rings spread from the middle, which stays free for the hub's picture. */
export const linkedAnimation = animation(
  { size: [288, 288], frames: 90, centred: true },
  circle(84, { fill: CommonColors.aqua.aqua300, opacity: 0.25 }),
  ...[0, 18, 36].map(ripple),
);
