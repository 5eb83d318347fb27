/*
 * Draws a hub and a door lock joined by a dotted curve, on a canvas of 280 by 160. Later shapes
 * cover earlier ones, so the wall comes first and the board at the bottom last, over the door's
 * lower edge. The curve's dashes are just 0.1 long, but round caps on a stroke of 5 swell them
 * into dots, 11.1 apart.
 */
import { Circle, Path, Rect } from "react-native-svg";

import { Hub, usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";

/** A hub reaches the lock on a door. */
export function LinkedLockPicture() {
  const colors = usePictureColors();
  return (
    <Canvas size={[280, 160]}>
      <Rect width={280} height={160} rx={24} fill={colors.wall} />
      <Hub x={30} y={76} scale={1.5} colors={colors} />
      <Path
        d="M106 104Q140 104 158 78"
        fill="none"
        stroke={colors.aqua}
        strokeWidth={5}
        strokeLinecap="round"
        strokeDasharray="0.1 11"
      />
      <Rect x={170} y={18} width={78} height={120} rx={5} fill={colors.sand} />
      <Rect x={178} y={46} width={24} height={44} rx={9} fill={colors.ink} />
      <Circle cx={190} cy={76} r={8} fill={colors.aqua} />
      <Path d="M190 72V80" stroke={colors.ink} strokeWidth={3} strokeLinecap="round" />
      <Path d="M184 102H208" stroke={colors.ink} strokeWidth={5} strokeLinecap="round" />
      <Rect x={18} y={137} width={244} height={5} rx={2.5} fill={colors.wood} />
    </Canvas>
  );
}
