import { Circle, G, Path, Rect } from "react-native-svg";

import { usePictureColors } from "@/assets/furniture";
import { Canvas, type PictureProps } from "@/assets/pictures";

/** The picture shows a clock and two links of a chain that have come apart. */
export function ExpiredLinkPicture(props: PictureProps) {
  const colors = usePictureColors();
  return (
    <Canvas size={[200, 180]} {...props}>
      <Circle cx={100} cy={90} r={86} fill={colors.shade} />
      <G transform="rotate(-40 100 90)" fill="none" strokeWidth={11} strokeLinecap="round">
        <Path d="M82 70H56A20 20 0 0 0 56 110H82" stroke={colors.ink} />
        <Path d="M118 70H144A20 20 0 0 1 144 110H118" stroke={colors.soft} />
        <Path d="M100 50V38M86 53L80 43M114 53L120 43" stroke={colors.sun} strokeWidth={5} />
      </G>
      <Rect
        x={132}
        y={114}
        width={58}
        height={58}
        rx={29}
        fill={colors.paper}
        stroke={colors.ink}
        strokeWidth={5}
      />
      <Path
        d="M161 128V144L171 151"
        fill="none"
        stroke={colors.ink}
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Canvas>
  );
}
