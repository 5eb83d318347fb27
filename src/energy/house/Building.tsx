/*
 * Draws the house and its switchboard as flat SVG faces that skew matrices turn into a slanted
 * view. A matrix(a b c d e f) sends (x, y) to (ax + cy + e, bx + dy + f), so the front's top right
 * corner (156, 0) lands on (252, 150), where the gable begins. SVG has no depth: later shapes
 * cover earlier ones. Switchboard is separate from Building, which lets the wires be painted
 * between the two. ROOF is shared with the solar panels, which are laid out in the same flat
 * coordinates.
 */
import { Circle, G, Path, Rect } from "react-native-svg";

import { type HouseColors, SHADOW } from "./houseColors";

// Each face of the house is drawn flat, and then slanted into its place.

/** The long wall faces the viewer and measures 156 by 72. */
const FRONT = "matrix(1 0.1667 0 1 96 124)";
/** The gable wall measures 94 by 72 under its triangle. */
const GABLE = "matrix(1 -0.34 0 1 252 150)";
/** The roof measures 172 along the ridge and 100 down to the eaves. */
export const ROOF = "matrix(1 0.1667 -0.5 0.86 134 42)";

type Props = { colors: HouseColors };

interface WindowProps extends Props {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The origin is the top left corner of the glass, in the flat coordinates of the wall around it.
 * For 30 by 21 the middle bar stands at x = 15, and the sill runs from -2 to 32 at y = 22, so a
 * neighbour needs a little more room than the glass itself.
 */
const Window = ({ colors, x, y, width, height }: WindowProps) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width={width} height={height} rx={2} fill={colors.glass} stroke={colors.soft} strokeWidth={2} />
    <Path d={`M${width / 2} 0V${height}`} stroke={colors.soft} strokeWidth={2} />
    <Path d={`M-2 ${height + 1}H${width + 2}`} stroke={colors.wood} strokeWidth={2.5} strokeLinecap="round" />
  </G>
);

/**
 * The order matters: the ground shadow lies under the walls, and the roof comes last to cover
 * their upper edges. The sand slab before the door is drawn in picture coordinates, not the
 * gable's. Its first corners, (315, 200.5) and (335, 193.8), are the door's foot at x = 63 and x =
 * 83 after the GABLE matrix, so moving the door means moving the slab too.
 */
export const Building = ({ colors }: Props) => (
  <G>
    <Path d="M96 196L252 222L346 190L372 196L268 231L104 203Z" {...SHADOW} opacity={0.07} />
    <G transform={FRONT}>
      <Rect width={156} height={72} fill={colors.paper} />
      <Rect y={67} width={156} height={5} fill={colors.sand} />
      <Rect width={156} height={15} {...SHADOW} />
      <Window colors={colors} x={14} y={20} width={30} height={21} />
      <Window colors={colors} x={82} y={20} width={26} height={21} />
      <Window colors={colors} x={117} y={20} width={26} height={21} />
    </G>
    <G transform={GABLE}>
      <Path d="M0 72V0L47 -62L94 0V72Z" fill={colors.shade} />
      <Rect y={67} width={94} height={5} fill={colors.sand} />
      <Path d="M0 0L47 -62L94 0V11L47 -51L0 11Z" {...SHADOW} />
      <Circle cx={47} cy={-17} r={9} fill={colors.glass} stroke={colors.soft} strokeWidth={2} />
      <Path d="M38 -17H56M47 -26V-8" stroke={colors.soft} strokeWidth={2} />
      <Window colors={colors} x={14} y={15} width={36} height={25} />
      <Path d="M63 72V29Q63 26 66 26H80Q83 26 83 29V72Z" fill={colors.wood} />
      <Rect x={68} y={32} width={10} height={13} rx={1.5} fill={colors.glass} />
      <Circle cx={67} cy={53} r={1.5} fill={colors.eaves} />
    </G>
    <Path d="M315 200.5L335 193.8L345 196.5L325 203.5Z" fill={colors.sand} />

    <G strokeLinejoin="round" strokeLinecap="round">
      <Path d="M304 73L353 121" stroke={colors.eaves} strokeWidth={7} />
      <Path d="M84 131L256 159.7L306 73.7" fill="none" stroke={colors.eaves} strokeWidth={5} />
      <Rect
        transform={ROOF}
        width={172}
        height={100}
        fill={colors.roof}
        stroke={colors.roof}
        strokeWidth={3}
      />
    </G>
  </G>
);

/** Every wire ends here. */
export const Switchboard = ({ colors }: Props) => (
  <G transform={FRONT}>
    <Rect x={52} y={40} width={20} height={20} rx={5} fill={colors.roof} />
    <Path d="M63.2 43.5L57.5 51H61.3L60.6 56.5L66.5 49H62.6Z" fill={colors.sun} />
  </G>
);
