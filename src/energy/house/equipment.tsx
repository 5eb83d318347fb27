/*
 * Draws the equipment that a home may have and lists it in EQUIPMENT, where HousePicture picks
 * either the picture or the outline. The solar panels borrow the roof's matrix, and the other
 * devices are built from Case, a box with three visible faces. Positions are picture coordinates
 * that match the ends of the paths in WIRES, so a device and its wire must move together.
 */
import type { ReactNode } from "react";
import { Circle, Ellipse, G, Path, Rect } from "react-native-svg";

import { ChartColors } from "../charts/constants";
import { ROOF } from "./Building";
import { type HouseColors, SHADOW } from "./houseColors";

type Props = { colors: HouseColors };

/**
 * Two rows of five panels, each 28 by 37 with a gap of 2. The last one starts at (132, 51) and
 * ends at (160, 88), which leaves a margin of 12 on each side of the 172 by 100 roof.
 */
const PANELS = [0, 1].flatMap((row) =>
  [0, 1, 2, 3, 4].map((column) => ({ x: 12 + 30 * column, y: 12 + 39 * row })),
);

/**
 * The two pale bands cross all panels from y = 12 to 88 as one reflection, so they are drawn after
 * the panels and not inside each.
 */
const SolarPanels = ({ colors }: Props) => (
  <G transform={ROOF}>
    {PANELS.map(({ x, y }) => (
      <G key={`${x} ${y}`} transform={`translate(${x} ${y})`}>
        <Rect width={28} height={37} rx={2} fill={colors.panel} />
        <Path d="M14 1V36M1 12.3H27M1 24.6H27" stroke={colors.aqua} strokeWidth={0.8} opacity={0.45} />
      </G>
    ))}
    <Path d="M84 12H112L74 88H46ZM120 12H128L90 88H82Z" fill={colors.aqua} opacity={0.2} />
  </G>
);

interface CaseProps extends Props {
  /** The position is the top left corner of the front. */
  x: number;
  y: number;
  width: number;
  height: number;
  /**
   * Depth is measured along the screen's x axis: it is how far the back edge is shifted to the
   * right.
   */
  depth: number;
  /** The children are drawn flat on the front. */
  children: ReactNode;
}

/** The case is a box drawn at the same angle as the house. */
function Case({ colors, x, y, width, height, depth, children }: CaseProps) {
  // These are the slopes of the house, 1/6 along the front and 0.34 along the side. The fuel cell,
  // 22 wide and 9 deep, drops 3.67 across its front and rises 3.06 towards the back, so its top
  // face runs through (0, 0), (9, -3.06), (31, 0.61) and (22, 3.67).
  const [drop, rise] = [width / 6, depth * 0.34];
  // Each face is stroked in its own fill colour, which rounds the corners and closes the hairline
  // gaps between faces. It also makes the box 0.75 larger all round.
  const edge = { strokeWidth: 1.5, strokeLinejoin: "round" } as const;
  // The front is painted after the side and the top, so its edge lies over theirs. Children share
  // its matrix and can use plain coordinates from (0, 0) to (width, height).
  return (
    <G transform={`translate(${x} ${y})`}>
      <Ellipse
        cx={(width + depth) / 2 + 3}
        cy={height + drop - 2}
        rx={(width + depth) / 2 + 5}
        ry={5}
        {...SHADOW}
      />
      <Path
        d={`M${width} ${drop}l${depth} ${-rise}v${height}l${-depth} ${rise}Z`}
        fill={colors.casingSide}
        stroke={colors.casingSide}
        {...edge}
      />
      <Path
        d={`M0 0l${depth} ${-rise}l${width} ${drop}l${-depth} ${rise}Z`}
        fill={colors.soft}
        stroke={colors.soft}
        {...edge}
      />
      <G transform="matrix(1 0.1667 0 1 0 0)">
        <Rect width={width} height={height} fill={colors.casing} stroke={colors.casing} {...edge} />
        {children}
      </G>
    </G>
  );
}

/**
 * The wire ends at (214, 223), which is (15, 1) from this case's corner and so on its top face.
 */
const FuelCell = ({ colors }: Props) => (
  <Case colors={colors} x={199} y={222} width={22} height={40} depth={9}>
    <Path
      d="M11 5C12 9 16 11 16 15A5 5 0 0 1 6 15C6 13 7 12 8 11C8 13 9 13 9.5 13C9 10 9.5 7 11 5Z"
      fill={ChartColors.FuelCell.stroke}
    />
    <Path d="M5 26H17M5 30H17M5 34H17" stroke={colors.casingSide} strokeWidth={2} strokeLinecap="round" />
  </Case>
);

/**
 * The wire comes down to (158, 221), near the back edge of the top face.
 */
const Battery = ({ colors }: Props) => (
  <Case colors={colors} x={147} y={222} width={16} height={30} depth={6}>
    <Path d="M5 8H11" stroke={colors.casingSide} strokeWidth={3} strokeLinecap="round" />
    <Path
      d="M5 13H11M5 18H11M5 23H11"
      stroke={ChartColors.Battery.stroke}
      strokeWidth={3}
      strokeLinecap="round"
    />
  </Case>
);

/**
 * The centre lies on the car's lower edge at y = 22, so half of the wheel shows below the body.
 */
const Wheel = ({ colors, x }: Props & { x: number }) => (
  <>
    <Circle cx={x} cy={22} r={5.5} fill={colors.panel} />
    <Circle cx={x} cy={22} r={2.2} fill={colors.casing} />
  </>
);

/**
 * The car has its own matrix with the front's slope and ends at x = 88, left of the case at 95.
 * The cable bridges that gap in picture coordinates and is drawn last, so it lies over both.
 * Moving either of them means redrawing the cable.
 */
const Charger = ({ colors }: Props) => (
  <G>
    <Case colors={colors} x={95} y={221} width={15} height={20} depth={7}>
      <Path d="M8.5 4L4 10.8H7.2L6.5 16L11 9.2H7.8Z" fill={ChartColors.EVCD.stroke} />
    </Case>
    <G transform="matrix(1 0.1667 0 1 33 221)">
      <Ellipse cx={29} cy={26} rx={31} ry={4} {...SHADOW} />
      <Path
        d="M0 18Q0 12 8 11L13 10Q19 1 27 1H37Q45 1 51 10Q55 11 55 16V19Q55 22 52 22H3Q0 22 0 19Z"
        fill={ChartColors.EVCD.stroke}
      />
      <Path d="M17 10Q21 4 27 4H30V10ZM33 4H37Q42 4 46 10H33Z" fill={colors.casing} opacity={0.85} />
      <Circle cx={3.5} cy={15} r={1.6} fill={colors.sun} />
      <Wheel colors={colors} x={13} />
      <Wheel colors={colors} x={42} />
    </G>
    <Path
      d="M95 231C91 232 94 247 84 243"
      fill="none"
      stroke={colors.soft}
      strokeWidth={2}
      strokeLinecap="round"
    />
  </G>
);

/** The outline marks the place of equipment that a home doesn't have. */
export const EQUIPMENT = [
  { kind: "Solar", Picture: SolarPanels, outline: "M140 54L288 79L250 144L102 120Z" },
  { kind: "FuelCell", Picture: FuelCell, outline: "M196 262L221 266L235 261L210 257Z" },
  { kind: "Battery", Picture: Battery, outline: "M142 252L162 255.5L174 251.5L154 248Z" },
  { kind: "EVCD", Picture: Charger, outline: "M88 243L108 246.5L120 242.5L100 239Z" },
] as const;
