import { Circle, G, Path, Rect } from "react-native-svg";

import { usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";

/** The cottage measures 96 by 92 and is placed by its lower edge. */
function Cottage({ x, y }: { x: number; y: number }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={10} y={40} width={76} height={52} fill={colors.paper} stroke={colors.soft} strokeWidth={2} />
      <Path
        d="M18 8H78L94 42H2Z"
        fill={colors.ink}
        stroke={colors.ink}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M24 14H46V36H14ZM50 14H72L82 36H50Z" fill={colors.aqua} />
      <Rect x={20} y={54} width={24} height={20} rx={3} fill={colors.sun} />
      <Rect x={56} y={58} width={20} height={34} rx={3} fill={colors.wood} />
    </G>
  );
}

/** The picture shows a home beside a chart that is still waiting for its bars. */
export function EmptyEnergyPicture() {
  const colors = usePictureColors();
  return (
    <Canvas size={[220, 112]}>
      <Cottage x={12} y={12} />
      <Rect x={126} y={80} width={16} height={28} rx={4} fill={colors.aqua} />
      <G fill="none" stroke={colors.soft} strokeWidth={2} strokeDasharray="3 5" strokeLinecap="round">
        <Rect x={153} y={58} width={16} height={48} rx={4} />
        <Rect x={181} y={34} width={16} height={72} rx={4} />
      </G>
      <Rect x={4} y={103} width={212} height={6} rx={3} fill={colors.sand} />
    </Canvas>
  );
}

/** The sun feeds a home, and a ring tells how much of that the home uses itself. */
export function ScorePicture() {
  const colors = usePictureColors();
  return (
    <Canvas size={[272, 168]}>
      <Rect width={272} height={168} rx={24} fill={colors.wall} />
      <Circle cx={44} cy={38} r={16} fill={colors.sun} />
      <Path d="M66 44L80 50M61 56L71 66" stroke={colors.sun} strokeWidth={3} strokeLinecap="round" />
      <Cottage x={62} y={52} />
      <G fill="none" strokeWidth={9} strokeLinecap="round">
        <Circle cx={210} cy={78} r={32} stroke={colors.shade} />
        <Path d="M210 46A32 32 0 1 1 179.6 68" stroke={colors.aqua} />
      </G>
      <Path d="M213 61L199 81H208L206 95L221 74H211Z" fill={colors.sun} />
      <Rect x={24} y={143} width={224} height={6} rx={3} fill={colors.sand} />
    </Canvas>
  );
}
