/*
 * Draws the scenery around the house and the pole where the grid's wire begins. Clouds, trees and
 * bushes are drawn about their own origin, and one shared transform puts them in the picture at a
 * chosen scale. Garden has to be painted before the house, because the larger tree's crown reaches
 * left to x = 342 while the gable ends at 346. Pole is painted after the wires, so that its
 * insulator covers the wire's end.
 */
import { Circle, Ellipse, G, Path, Rect } from "react-native-svg";

import { type HouseColors, SHADOW } from "./houseColors";

type Props = { colors: HouseColors };
type Placed = Props & { x: number; y: number; scale?: number };

/**
 * SVG applies the rightmost transform first, so the shape is scaled about its own origin and x and
 * y stay in picture units. The top of a tree at y = 208 with scale 0.72 lands at 208 - 76 * 0.72,
 * about 153.
 */
const at = ({ x, y, scale = 1 }: Placed) => `translate(${x} ${y}) scale(${scale})`;

/**
 * The origin is on the flat base line, which runs from x = 10 to 50, so the cloud rises above its
 * y.
 */
const Cloud = (props: Placed) => (
  <Path
    transform={at(props)}
    d="M10 0H50A10 10 0 0 0 49 -20A17 17 0 0 0 17 -19A10 10 0 0 0 10 0Z"
    fill={props.colors.cloud}
  />
);

/** A tree is placed by the foot of its trunk. */
const Tree = (props: Placed) => (
  <G transform={at(props)}>
    <Ellipse cx={5} rx={17} ry={4.5} {...SHADOW} />
    <Path
      d="M0 -76C14 -76 22 -54 22 -38C22 -24 12 -17 0 -17C-12 -17 -22 -24 -22 -38C-22 -54 -14 -76 0 -76Z"
      fill={props.colors.leaf}
    />
    <Path d="M0 -76C14 -76 22 -54 22 -38C22 -24 12 -17 0 -17C12 -30 12 -58 0 -76Z" {...SHADOW} />
    <Path d="M0 0V-42M0 -26L8 -34" stroke={props.colors.wood} strokeWidth={3.5} strokeLinecap="round" />
  </G>
);

/**
 * The bush stands on its origin like a tree, but the origin is the middle of its base.
 */
const Bush = (props: Placed) => (
  <G transform={at(props)}>
    <Ellipse cx={3} rx={19} ry={4} {...SHADOW} />
    <Path d="M-13 0A8 8 0 0 1 -10 -14A11 11 0 0 1 10 -14A8 8 0 0 1 13 0Z" fill={props.colors.leaf} />
    <Circle cx={-4} cy={-13} r={1.6} fill={props.colors.sun} />
    <Circle cx={6} cy={-7} r={1.6} fill={props.colors.sun} />
  </G>
);

/**
 * The stones lead away from the slab at the door. Their y values also serve as React keys, so no
 * two stones may share one.
 */
const STEPPING_STONES = [
  [346, 207],
  [357, 217],
  [362, 229],
  [360, 242],
] as const;

/** The garden lies behind and around the house. */
export const Garden = ({ colors }: Props) => (
  <G>
    <Cloud colors={colors} x={334} y={78} />
    <Cloud colors={colors} x={168} y={30} scale={0.6} />
    <G fill={colors.leaf} opacity={0.2}>
      <Path d="M24 240C28 222 66 214 84 196C110 170 190 160 280 160C370 160 441 180 441 212C441 250 340 281 215 281C110 281 19 264 24 240Z" />
      <Ellipse cx={22} cy={149} rx={17} ry={5} />
    </G>
    {STEPPING_STONES.map(([cx, cy]) => (
      <Ellipse key={cy} cx={cx} cy={cy} rx={9} ry={3.5} fill={colors.sand} />
    ))}
    <Tree colors={colors} x={364} y={184} />
    <Tree colors={colors} x={410} y={208} scale={0.72} />
    <Bush colors={colors} x={394} y={234} scale={0.8} />
  </G>
);

/**
 * The foot at (22, 149) stands in the small patch of grass that Garden draws there. The grid's
 * wire starts at (33, 101), under the right insulator, so a moved pole needs a new wire path as
 * well.
 */
export const Pole = ({ colors }: Props) => (
  <G>
    <Path
      d="M22 149V92M11 99L33 102.6M14 109L30 111.6"
      stroke={colors.soft}
      strokeWidth={3}
      strokeLinecap="round"
    />
    <Rect x={12} y={116} width={9} height={13} rx={3} fill={colors.casingSide} />
    <Circle cx={11} cy={97} r={2.4} fill={colors.ink} />
    <Circle cx={33} cy={100.6} r={2.4} fill={colors.ink} />
  </G>
);
