import { Circle, Path, Rect } from "react-native-svg";

import { Hub, Plant, usePictureColors } from "@/assets/furniture";
import { Canvas, type PictureProps } from "@/assets/pictures";

/** The picture shows a new house with a hub waiting at its door. */
export function MyHome(props: PictureProps) {
  const colors = usePictureColors();
  return (
    <Canvas size={[260, 160]} {...props}>
      <Rect x={156} y={18} width={16} height={34} rx={3} fill={colors.wood} />
      <Rect x={72} y={64} width={116} height={90} fill={colors.sand} />
      <Path
        d="M130 10L198 66H62Z"
        fill={colors.ink}
        stroke={colors.ink}
        strokeWidth={10}
        strokeLinejoin="round"
      />
      <Circle cx={130} cy={44} r={10} fill={colors.sun} />
      <Path d="M88 154V108A16 16 0 0 1 120 108V154Z" fill={colors.ink} />
      <Circle cx={112} cy={126} r={2.5} fill={colors.sun} />
      <Rect x={136} y={92} width={38} height={34} rx={4} fill={colors.paper} />
      <Path d="M155 92V126M136 109H174" stroke={colors.sand} strokeWidth={3} />
      <Plant x={20} y={93} scale={0.8} colors={colors} />
      <Hub x={204} y={117} scale={0.9} colors={colors} />
      <Rect x={8} y={153} width={244} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}
