/*
 * Draws still pictures as SVG, putting plain shapes together with the pieces from `./furniture`. A
 * picture picks its palette first, either a fixed one, one for a theme it is given or one from a
 * hook, and hands it to its pieces as `colors`. `Canvas` then turns one pair of numbers into both
 * the natural size and the viewBox, so the coordinates in a picture are in those units. The
 * caller's props are spread last, so a given width or height scales the drawing without changing
 * its coordinates. Later elements lie over earlier ones, which makes their order part of the
 * drawing.
 */
import type { ComponentProps, ReactNode } from "react";
import { Circle, G, Path, Rect, Svg } from "react-native-svg";

import { IconName } from "@/model/iconNames";
import { CommonColors } from "@/ui/theme";

import {
  AirConditioner,
  Glyph,
  Hub,
  Lamp,
  OpenBox,
  pictureColors,
  Plant,
  Sofa,
  Television,
  usePictureColors,
  Window,
} from "./furniture";

/** A picture of paper has the same colours in both themes. */
const PAPER_COLORS = pictureColors("light");

/**
 * `viewBox` is left out because `Canvas` derives it from `size`, and `children` because the
 * pictures bring their own drawing.
 */
export type PictureProps = Omit<ComponentProps<typeof Svg>, "viewBox" | "children">;

/** A picture is drawn at its own size unless it is given another. */
export const Canvas = ({
  size: [width, height],
  ...props
}: PictureProps & { size: readonly [number, number]; children: ReactNode }) => (
  <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props} />
);

/** This open-fronted house welcomes a home without hubs. It is on light sand in both themes. */
export function HomePicture(props: PictureProps) {
  const colors = pictureColors("light");
  // The walls start at y 88 and so cover the lower edge of the roof, which ends at y 92 plus half
  // its stroke. The aqua rectangle only tints the paper one beneath it, so it has to follow it at
  // the same place. The ground comes last: it starts at y 200 and hides the foot of the walls,
  // which reach down to 88 + 114 = 202.
  return (
    <Canvas size={[280, 210]} {...props}>
      <Path
        d="M140 6L262 92H18Z"
        fill={colors.ink}
        stroke={colors.ink}
        strokeWidth={10}
        strokeLinejoin="round"
      />
      <Rect x={34} y={88} width={212} height={114} fill={colors.paper} />
      <Rect x={34} y={88} width={212} height={114} fill={colors.aqua} opacity={0.18} />
      <Circle cx={140} cy={58} r={14} fill={colors.sun} />
      <Window x={50} y={102} scale={0.6} colors={colors} />
      <AirConditioner x={166} y={100} scale={0.75} colors={colors} />
      <Sofa x={96} y={148} scale={0.9} colors={colors} />
      <Lamp x={208} y={128} scale={0.65} colors={colors} />
      <Plant x={52} y={160} scale={0.54} colors={colors} />
      <Rect x={8} y={200} width={264} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}

/**
 * Both of these are taken out of the props before the rest goes on to `Canvas`, because they mean
 * nothing to an SVG element.
 */
interface LivingroomProps extends PictureProps {
  theme: "light" | "dark";
  isTablet: boolean;
}

/** This faint picture is the background of an empty grid of appliances. */
export function LivingroomPicture({ theme, isTablet, ...props }: LivingroomProps) {
  const colors = pictureColors(theme);
  // The height is 220 in both layouts, so the tablet only gains room on the right. What is drawn
  // there starts at x 372, beyond the narrow width of 340, and is left out on a phone. The floor
  // is `width - 8` wide, which is 332 or 632, and so keeps a margin of 4 on either side.
  const width = isTablet ? 640 : 340;
  // The opacity stands before the spread props, so a caller's own opacity replaces it.
  return (
    <Canvas size={[width, 220]} opacity={0.75} {...props}>
      <Window x={24} y={30} colors={colors} />
      <Sofa x={100} y={132} scale={1.3} colors={colors} />
      <AirConditioner x={150} y={24} colors={colors} />
      <Lamp x={278} y={76} scale={1.2} colors={colors} />
      <Plant x={34} y={132} colors={colors} />
      {isTablet && (
        <G>
          <Television x={400} y={84} scale={1.1} colors={colors} />
          <Rect x={372} y={165} width={170} height={42} rx={6} fill={colors.wood} />
          <Plant x={568} y={124} scale={1.1} colors={colors} />
        </G>
      )}
      <Rect x={4} y={206} width={width - 8} height={5} rx={2.5} fill={colors.sand} />
    </Canvas>
  );
}

/**
 * The envelope is layered from back to front: its dark back, the letter, then the front whose
 * upper edge dips to y 120 in the middle. The letter reaches down to y 128, so it seems to stick
 * out of the envelope only as long as the front is drawn after it.
 */
export function MailPicture(props: PictureProps) {
  const colors = PAPER_COLORS;
  return (
    <Canvas size={[200, 160]} {...props}>
      <Path
        d="M22 66L100 12L178 66V150H22Z"
        fill={colors.ink}
        stroke={colors.ink}
        strokeWidth={12}
        strokeLinejoin="round"
      />
      <Rect x={42} y={28} width={116} height={100} rx={8} fill={colors.paper} />
      <Glyph name={IconName.ControlHome} x={80} y={36} size={40} color={colors.aqua} />
      <Rect x={60} y={82} width={80} height={6} rx={3} fill={colors.shade} />
      <Path
        d="M18 70L100 120L182 70V150H18Z"
        fill={colors.soft}
        stroke={colors.soft}
        strokeWidth={8}
        strokeLinejoin="round"
      />
      <Path d="M20 150L80 106M180 150L120 106" stroke={colors.ink} strokeWidth={3} strokeLinecap="round" />
    </Canvas>
  );
}

/** This picture stands above the list of first steps. */
export function ChecklistPicture(props: PictureProps) {
  const colors = PAPER_COLORS;
  // The rows start at y 40, 70 and 100, and `index < 2` ticks the first two and leaves the third
  // open. The tick is 16 units wide and starts at x 82 and `y + 3`, which puts its middle on the
  // circle's centre at x 90 and `y + 11`. A change to its size has to move its start by half as
  // much.
  return (
    <Canvas size={[240, 150]} {...props}>
      <Rect x={60} y={14} width={120} height={132} rx={14} fill={colors.ink} />
      <Rect x={70} y={26} width={100} height={110} rx={6} fill={colors.paper} />
      <Rect x={96} y={6} width={48} height={18} rx={9} fill={colors.wood} />
      {[40, 70, 100].map((y, index) => (
        <G key={y}>
          <Circle cx={90} cy={y + 11} r={10} fill={index < 2 ? colors.aqua : colors.shade} />
          {index < 2 && <Glyph name={IconName.Check} x={82} y={y + 3} size={16} color={colors.ink} />}
          <Rect x={108} y={y + 8} width={index === 1 ? 38 : 50} height={6} rx={3} fill={colors.shade} />
        </G>
      ))}
      <Plant x={10} y={70} colors={colors} />
      <Hub x={190} y={106} colors={colors} />
    </Canvas>
  );
}

/** The picture shows a cloud that has lost its plug. */
export function ServerTroublePicture(props: PictureProps) {
  const colors = usePictureColors();
  // The exclamation mark is one path: its second part is a single unit long, and the round caps of
  // the thick stroke turn it into a dot. The cord starts on the cloud's flat lower edge at y 104.
  // The plug's prongs end at x 127 and the socket starts at x 148, so the sparks have the gap
  // between them to themselves.
  return (
    <Canvas size={[240, 150]} {...props}>
      <Path d="M70 104A32 32 0 0 1 66 41A46 46 0 0 1 152 32A37 37 0 0 1 172 104Z" fill={colors.soft} />
      <Path d="M119 40V66M119 83V84" stroke={colors.wall} strokeWidth={10} strokeLinecap="round" />
      <Path
        d="M84 104V118Q84 134 100 134M166 134H196"
        fill="none"
        stroke={colors.ink}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Rect x={100} y={124} width={18} height={20} rx={5} fill={colors.ink} />
      <Path d="M118 129H127M118 139H127" stroke={colors.ink} strokeWidth={4} strokeLinecap="round" />
      <Rect x={148} y={122} width={20} height={24} rx={5} fill={colors.ink} />
      <Path d="M132 120L129 114M142 120L145 114" stroke={colors.sun} strokeWidth={4} strokeLinecap="round" />
    </Canvas>
  );
}

/** This box with nothing in it stands for what is empty or gone. */
export function OpenBoxPicture(props: PictureProps) {
  const colors = usePictureColors();
  // The ground is drawn last, so it lies over whatever of the box and the plant reaches below y
  // 67.
  return (
    <Canvas size={[120, 75]} {...props}>
      <OpenBox x={8} y={18} colors={colors} />
      <Plant x={94} y={36} scale={0.42} colors={colors} />
      <Rect x={2} y={67} width={116} height={5} rx={2.5} fill={colors.sand} />
    </Canvas>
  );
}

/** The picture shows home life and five stars, in the ratio 67 : 30. */
export function ReviewPicture(props: PictureProps) {
  const colors = usePictureColors();
  // The tail of the speech bubble comes before the bubble and has the same colour, so the two
  // merge into one form. A star is drawn around its own origin, and `translate` sets its middle:
  // the five stand at x 227 to 303, so the row is centred on 265, the middle of the bubble (210 +
  // 110 / 2). Another number of stars needs another start or step to stay centred.
  return (
    <Canvas size={[335, 150]} {...props}>
      <Rect width={335} height={150} fill={colors.wall} />
      <Rect y={136} width={335} height={14} fill={colors.sand} />
      <Sofa x={28} y={70} scale={1.15} colors={colors} />
      <Lamp x={166} y={26} colors={colors} />
      <Plant x={282} y={60} colors={colors} />
      <Path d="M230 74L216 96L250 78Z" fill={colors.paper} />
      <Rect x={210} y={26} width={110} height={52} rx={16} fill={colors.paper} />
      {[0, 1, 2, 3, 4].map((index) => (
        <Path
          key={index}
          d="M0 -9L2.6 -3.2L8.9 -2.6L4.2 1.6L5.6 7.8L0 4.6L-5.6 7.8L-4.2 1.6L-8.9 -2.6L-2.6 -3.2Z"
          fill={colors.sun}
          transform={`translate(${227 + index * 19} 52)`}
        />
      ))}
    </Canvas>
  );
}

/** This is the partner retailer's mark. */
export const ZeDenkiPicture = (props: PictureProps) => (
  <Canvas size={[40, 40]} {...props}>
    <Circle cx={20} cy={20} r={18} fill={CommonColors.voltiq} />
    <Glyph name={IconName.Energy} x={8} y={8} size={24} color={CommonColors.monochrome.white} />
  </Canvas>
);
