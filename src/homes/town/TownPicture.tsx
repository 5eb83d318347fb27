import { Circle, Ellipse, Path, Rect } from "react-native-svg";

import { pictureColors } from "@/assets/furniture";
import { Canvas, type PictureProps } from "@/assets/pictures";

/** The picture shows the weather over a home's place on the map. It always stands on sand. */
export function TownPicture(props: PictureProps) {
  const colors = pictureColors("light");
  return (
    <Canvas size={[260, 200]} {...props}>
      <Circle cx={208} cy={36} r={26} fill={colors.sun} />
      <Path d="M178 76A15 15 0 0 1 178 46A21 21 0 0 1 217 48A14 14 0 0 1 219 76Z" fill={colors.paper} />
      <Path
        d="M44 132H216L250 192H10Z"
        fill={colors.paper}
        stroke={colors.paper}
        strokeWidth={10}
        strokeLinejoin="round"
      />
      <Path d="M47 136H84L78 152H38ZM178 172H233L242 188H184Z" fill={colors.leaf} />
      <Path
        d="M98 130L76 194M162 130L176 194M26 162H234"
        stroke={colors.shade}
        strokeWidth={7}
        strokeLinecap="round"
      />
      <Ellipse cx={128} cy={162} rx={30} ry={10} fill={colors.aqua} />
      <Path d="M128 162C104 132 86 110 86 84A42 42 0 0 1 170 84C170 110 152 132 128 162Z" fill={colors.ink} />
      <Path
        d="M128 62L148 80V102H108V80Z"
        fill={colors.paper}
        stroke={colors.paper}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Rect x={122} y={86} width={12} height={22} rx={3} fill={colors.ink} />
    </Canvas>
  );
}
