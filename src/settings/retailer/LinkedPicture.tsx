/*
 * Draws a fixed picture on a 260 by 120 canvas, with colours from the picture palette and the
 * theme.
 */
import { Circle, Path, Rect } from "react-native-svg";

import { Glyph, Hub, usePictureColors } from "@/assets/furniture";
import { Canvas, type PictureProps } from "@/assets/pictures";
import { IconName } from "@/model/iconNames";
import { CommonColors } from "@/ui/theme";

const { white } = CommonColors.monochrome;

/** The picture shows the hub and the retailer, joined by a line that carries a tick. */
export function LinkedPicture(props: PictureProps) {
  // Later shapes cover earlier ones, so the line comes first and its ends vanish under the hub and
  // the square. The tick is centred on the circle: 116 + 28 / 2 = 130 and 66 + 14 = 80.
  const colors = usePictureColors();
  return (
    <Canvas size={[260, 120]} {...props}>
      <Path d="M80 80H180" stroke={colors.aqua} strokeWidth={5} />
      <Hub x={18} y={48} scale={1.6} colors={colors} />
      <Circle cx={130} cy={80} r={20} fill={colors.aqua} />
      <Glyph name={IconName.Check} x={116} y={66} size={28} color={white} />
      <Rect x={178} y={48} width={64} height={64} rx={18} fill={CommonColors.voltiq} />
      <Glyph name={IconName.Energy} x={190} y={60} size={40} color={white} />
      <Rect x={4} y={112} width={252} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}
