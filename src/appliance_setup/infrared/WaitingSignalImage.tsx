/*
 * Draws a remote control, three arcs and a hub on a board on a 300 by 180 canvas. Later shapes
 * cover earlier ones, so the wall has to come first.
 */
import { Circle, Path, Rect } from "react-native-svg";

import { RemoteControl, usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";

/** The picture shows a remote control that sends to a hub. */
export function WaitingSignalImage() {
  // The arcs, the hub and its light are all centred on y 98, so moving one of them means changing
  // the others too.
  const colors = usePictureColors();
  return (
    <Canvas size={[300, 180]}>
      <Rect width={300} height={180} rx={24} fill={colors.wall} />
      <RemoteControl x={18} y={81} scale={1.15} colors={colors} />
      <Path
        d="M142 88A14 14 0 0 1 142 108M156 79A27 27 0 0 1 156 117M170 70A40 40 0 0 1 170 126"
        fill="none"
        stroke={colors.aqua}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Rect
        x={202}
        y={64}
        width={68}
        height={68}
        rx={19}
        fill={colors.paper}
        stroke={colors.soft}
        strokeWidth={2.5}
      />
      <Circle cx={236} cy={98} r={8} fill={colors.aqua} />
      <Rect x={190} y={133} width={92} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}
