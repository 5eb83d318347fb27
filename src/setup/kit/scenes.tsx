import { Circle, G, Path, Rect } from "react-native-svg";

import { pictureColors, round } from "@/assets/furniture";

import { HubDrawing } from "../shared/hubs/drawings";
import { ImageBackgroundColor } from "../shared/SetupPage";
import { YELLOW_LIGHT } from "./HubPicture";

const { paper, sand, shade, soft, ink, aqua, wood } = pictureColors("light");

/** The wall socket is seen from the side. Its plate measures 8 by 64, and its openings face left. */
const Socket = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect fill={sand} height={400} width={80} x={8} y={-200} />
    <Rect fill={paper} height={64} rx={3} stroke={soft} strokeWidth={2} width={8} y={-32} />
    <Path {...round} d="M1 -6H5M1 6H5" stroke={ink} strokeWidth={3} />
  </G>
);

const Prongs = ({ x, y }: { x: number; y: number }) => (
  <Path {...round} d={`M${x} ${y - 6}h11M${x} ${y + 6}h11`} stroke={soft} strokeWidth={3} />
);

const Arrow = ({ x, y }: { x: number; y: number }) => (
  <Path {...round} d={`M${x} ${y}h22m-7 -7l7 7l-7 7`} stroke={aqua} strokeWidth={3.5} />
);

const CABLED = (
  <>
    <Socket x={164} y={92} />
    <Path {...round} d="M88 122C112 122 98 92 122 92" stroke={soft} strokeWidth={3} />
    <Prongs x={144} y={92} />
    <Rect fill={paper} height={26} rx={6} stroke={soft} strokeWidth={2} width={26} x={119} y={79} />
    <Arrow x={124} y={64} />
    <G transform="translate(-4 48) scale(0.66)">
      <HubDrawing family="ovra" />
    </G>
  </>
);

const PLUGGED = (
  <>
    <Socket x={156} y={100} />
    <Prongs x={114} y={100} />
    <G transform="translate(0 18) scale(0.82)">
      <HubDrawing family="energy" />
    </G>
    <Arrow x={123} y={72} />
  </>
);

/** The energy models go straight into the socket, the others have a cable. */
export const SetupPowerImage = ({ isEnergy }: { isEnergy?: boolean }) => (
  <ImageBackgroundColor drawing={isEnergy ? PLUGGED : CABLED} />
);

const TAPPED = (
  <>
    <HubDrawing family="ovra" light={YELLOW_LIGHT} />
    <Circle cx={100} cy={96} fill={aqua} opacity={0.35} r={15} />
    <Path
      d="M93 142V99a7 7 0 0 1 14 0v28a6.5 6.5 0 0 1 13 2a6.5 6.5 0 0 1 13 3a6 6 0 0 1 12 3v27q0 14 -7 22v24h-40v-22l-21 -31a7 7 0 0 1 10 -9z"
      fill={sand}
      stroke={wood}
      strokeLinejoin="round"
      strokeWidth={2}
    />
  </>
);

export const TapOvraImage = () => <ImageBackgroundColor drawing={TAPPED} />;

const WAITING = (
  <>
    <G transform="translate(15 34) scale(0.85)">
      <HubDrawing family="ovra" light={YELLOW_LIGHT} />
    </G>
    <Path {...round} d="M88 60A17 17 0 0 1 112 60M79 51A30 30 0 0 1 121 51" stroke={aqua} strokeWidth={4} />
    <Path {...round} d="M70 42A43 43 0 0 1 130 42" stroke={shade} strokeWidth={4} />
  </>
);

export const SetupWaitingOvraImage = () => <ImageBackgroundColor drawing={WAITING} />;
