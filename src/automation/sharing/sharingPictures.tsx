import { Circle, G, Path, Rect } from "react-native-svg";

import { Glyph, Phone, pictureColors, type PictureColors, round, usePictureColors } from "@/assets/furniture";
import { Canvas } from "@/assets/pictures";
import { IconName } from "@/model/iconNames";

const light = pictureColors("light");

/** The card measures 96 by 44 and shows an automation in which a time leads to a light. */
const Card = ({ transform, colors }: { transform: string; colors: PictureColors }) => (
  <G transform={transform}>
    <Rect fill={colors.paper} height={44} rx={10} stroke={colors.soft} strokeWidth={2} width={96} />
    <Glyph color={colors.ink} name={IconName.Time} size={22} x={10} y={11} />
    <Path {...round} d="M40 22H55M50 17L55 22L50 27" stroke={colors.aqua} strokeWidth={3} />
    <Glyph color={colors.ink} name={IconName.Light} size={22} x={64} y={11} />
  </G>
);

/** The picture shows an automation on its way from one phone to another. */
export function AutomationSharedSend() {
  const colors = usePictureColors();
  return (
    <Canvas size={[280, 140]} width="100%">
      <Phone colors={colors} x={4} y={6}>
        <Circle cx={35} cy={65} fill={colors.aqua} r={17} />
        <Path {...round} d="M27 65H43M37 59L43 65L37 71" stroke={light.ink} strokeWidth={3} />
      </Phone>
      <Path
        {...round}
        d="M86 104Q140 128 194 104"
        stroke={colors.aqua}
        strokeDasharray="1 9"
        strokeWidth={4}
      />
      <Card colors={colors} transform="translate(92 44)" />
      <Phone colors={colors} x={206} y={6}>
        <Glyph color={colors.soft} name={IconName.ControlHome} size={34} x={18} y={47} />
      </Phone>
    </Canvas>
  );
}

const paper = (color: string) =>
  ({ fill: color, stroke: color, strokeLinejoin: "round", strokeWidth: 12 }) as const;

/** An automation comes out of an envelope. It stands on light sand in both themes. */
export const AutomationSharedLanding = () => (
  <Canvas size={[200, 160]}>
    <Path {...paper(light.ink)} d="M24 76L100 22L176 76V150H24Z" />
    <Card colors={light} transform="translate(37.6 44) scale(1.3)" />
    <Path {...paper(light.soft)} d="M24 90L100 126L176 90V150H24Z" />
    <Path
      {...round}
      d="M36 30L26 18M164 30L174 18M14 50L4 46M186 50L196 46"
      stroke={light.aqua}
      strokeWidth={4}
    />
  </Canvas>
);

/** The picture shows a chain that has come apart. */
export function ExpiredLink() {
  const colors = usePictureColors();
  return (
    <Canvas size={[180, 180]}>
      <Circle cx={90} cy={90} fill={colors.wall} r={90} />
      <G transform="translate(90 90) rotate(-45)">
        <Path {...round} d="M-16 -19H-42a19 19 0 0 0 0 38H-16" stroke={colors.ink} strokeWidth={10} />
        <Path {...round} d="M16 -19H42a19 19 0 0 1 0 38H16" stroke={colors.soft} strokeWidth={10} />
        <Path {...round} d="M0 -36V-50M-14 -36L-22 -46M14 -36L22 -46" stroke={colors.sun} strokeWidth={5} />
        <Path {...round} d="M0 36V50M-14 36L-22 46M14 36L22 46" stroke={colors.sun} strokeWidth={5} />
      </G>
    </Canvas>
  );
}
