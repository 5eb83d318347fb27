import type { ReactNode } from "react";
import { Circle, Ellipse, G, Path, Rect } from "react-native-svg";

import { pictureColors } from "@/assets/furniture";
import { type DeviceColor, DeviceModel } from "@/model/device";

export type Family = "ovra" | "ovra3" | "mini2" | "tivan" | "nano" | "energy";

export const FAMILIES: Record<DeviceModel, Family | undefined> = {
  [DeviceModel.Unknown]: undefined,
  [DeviceModel.Ovra1stGen]: "ovra",
  [DeviceModel.Ovra2ndGen]: "ovra",
  [DeviceModel.OvraMini1stGen]: "ovra",
  [DeviceModel.Ovra3rdGen]: "ovra3",
  [DeviceModel.OvraMini2ndGen]: "mini2",
  [DeviceModel.OvraTivan1stGen]: "tivan",
  [DeviceModel.OvraNano1stGen]: "nano",
  [DeviceModel.OvraE]: "energy",
  [DeviceModel.OvraELite]: "energy",
  [DeviceModel.OvraE2]: "energy",
};

/** Every hub is drawn in a square of this size. */
export const SQUARE = 200;

/** Each light is placed in the canvas of its animation. The drawings take its position from here, too. */
export const LIGHTS = {
  ovra: { canvas: 200, x: 100, y: 96, radius: 24 },
  ovra3: { canvas: 1152, x: 576.5, y: 576, radius: 91.2 },
  mini2: { canvas: 1012, x: 723.8, y: 557.4, radius: 11.81 },
  tivan: { canvas: 200, x: 80, y: 60.5, radius: 38 },
  nano: { canvas: 253, x: 180.84, y: 139.26, radius: 2.5 },
  energy: { canvas: 1012, x: 476.5, y: 500, radius: 8.86 },
} satisfies Record<Family, object>;

function lightOf(family: Family) {
  const { canvas, x, y, radius } = LIGHTS[family];
  const scale = SQUARE / canvas;
  return { cx: x * scale, cy: y * scale, r: radius * scale };
}

// A product keeps its colours in the dark theme.
const { paper, shade, soft, aqua } = pictureColors("light");

interface Shell {
  face: string;
  side: string;
  edge: string;
  /** Sensor windows have this colour, and so does the light while it is off. */
  inlay: string;
}

const SHELLS: Record<DeviceColor, Shell> = {
  white: { face: paper, side: "#E7EDF1", edge: "#AFC0CC", inlay: soft },
  black: { face: "#3C3F43", side: "#232527", edge: "#63686E", inlay: "#7B828A" },
  navy: { face: "#2B4372", side: "#172A4F", edge: "#5671A3", inlay: "#7189B7" },
};

const Shadow = ({ y, width }: { y: number; width: number }) => (
  <Ellipse cx={100} cy={y} fill="#000000" opacity={0.08} stroke="none" rx={width / 2} ry={7} />
);

const Dot = ({ family, color }: { family: Family; color: string }) => (
  <Circle {...lightOf(family)} fill={color} stroke="none" />
);

const Ring = ({ family, color, width }: { family: Family; color: string; width: number }) => (
  <Circle {...lightOf(family)} fill="none" stroke={color} strokeWidth={width} />
);

interface Drawing {
  /** The reset button stands on the right edge, at this point. */
  button: [x: number, y: number];
  draw: (shell: Shell, light: string | undefined) => ReactNode;
}

const DRAWINGS: Record<Family, Drawing> = {
  ovra: {
    button: [152, 112],
    draw: ({ face, side, inlay }, light) => (
      <>
        <Shadow width={108} y={158} />
        <Rect fill={side} height={108} rx={20} width={104} x={48} y={48} />
        <Rect fill={face} height={102} rx={20} width={104} x={48} y={45} />
        <Ring color={light ?? shade} family="ovra" width={4} />
        <Circle cx={134} cy={130} fill={inlay} r={3} stroke="none" />
      </>
    ),
  },
  ovra3: {
    button: [153, 112],
    draw: ({ face, side, inlay }, light) => (
      <>
        <Shadow width={104} y={161} />
        <Rect fill={side} height={108} rx={32} width={106} x={47} y={52} />
        <Rect fill={face} height={106} rx={32} width={106} x={47} y={45} />
        <Ring color={SHELLS.black.edge} family="ovra3" width={5} />
        {light ? <Ring color={light} family="ovra3" width={2} /> : null}
        <Path d="M92 137H108" stroke={inlay} strokeWidth={4} />
      </>
    ),
  },
  mini2: {
    button: [160, 108],
    draw: ({ face, side, inlay }, light) => (
      <>
        <Shadow width={122} y={133} />
        <Rect fill={side} height={66} rx={20} width={120} x={40} y={66} />
        <Rect fill={face} height={34} rx={17} width={120} x={40} y={66} />
        <Path d="M56 108V118M63 108V118M70 108V118" stroke={inlay} />
        <Dot color={light ?? inlay} family="mini2" />
      </>
    ),
  },
  tivan: {
    button: [146, 128],
    draw: ({ face, side, inlay }) => (
      <>
        <Shadow width={96} y={164} />
        <Path
          d="M54 78C54 48 70 32 98 32C128 32 146 56 146 92V140Q146 164 122 164H78Q54 164 54 140Z"
          fill={face}
        />
        <Path d="M54 138Q100 150 146 138V140Q146 164 122 164H78Q54 164 54 140Z" fill={side} />
        <Path d="M88 124H88.1M96 124H96.1M104 124H104.1M112 124H112.1" stroke={inlay} strokeWidth={3} />
      </>
    ),
  },
  nano: {
    button: [153, 104],
    draw: ({ face, side, inlay }, light) => (
      <>
        <Shadow width={104} y={133} />
        <Path d="M47 86V114A53 21 0 0 0 153 114V86Z" fill={side} />
        <Ellipse cx={100} cy={86} fill={face} rx={53} ry={21} />
        <Ellipse cx={100} cy={86} fill={side} rx={14} ry={5.5} stroke="none" />
        <Dot color={light ?? inlay} family="nano" />
      </>
    ),
  },
  energy: {
    button: [141, 112],
    draw: ({ face, side, inlay }, light) => (
      <>
        <Rect fill={side} height={116} rx={20} width={81} x={60} y={42} />
        <Rect fill={face} height={116} rx={20} width={72} x={58} y={42} />
        <Path d="M97 60L89 73H99L91 86" fill="none" stroke={inlay} strokeWidth={2.5} />
        <Path d="M80 136H108M80 143H108" stroke={shade} />
        <Dot color={light ?? inlay} family="energy" />
      </>
    ),
  },
};

/** An arrow points at the button to press. */
const ResetButton = ({ at: [x, y] }: { at: [number, number] }) => (
  <G stroke={aqua} transform={`translate(${x} ${y})`}>
    <Circle fill={aqua} opacity={0.3} r={11} stroke="none" />
    <Rect fill={aqua} height={12} rx={2} width={4} x={-1} y={-6} />
    <Path d="M32 0H15M21 -6L15 0L21 6" fill="none" strokeWidth={3.5} />
  </G>
);

interface HubDrawingProps {
  family: Family;
  color?: DeviceColor;
  /** When this is given, the light shines steadily in this colour. */
  light?: string;
  showsReset?: boolean;
}

/** The drawing is a group of SVG elements, to be placed inside a picture. */
export function HubDrawing({ family, color = "white", light, showsReset }: HubDrawingProps) {
  const shell = SHELLS[family === "mini2" ? color : "white"];
  const { draw, button } = DRAWINGS[family];
  return (
    <G stroke={shell.edge} strokeLinecap="round" strokeLinejoin="round" strokeWidth={2}>
      {draw(shell, light)}
      {showsReset && <ResetButton at={button} />}
    </G>
  );
}
