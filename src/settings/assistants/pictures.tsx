import { Circle, Path, Rect } from "react-native-svg";

import { Glyph, Hub, Phone, Plant, usePictureColors } from "@/assets/furniture";
import { Canvas, type PictureProps } from "@/assets/pictures";
import { IconName } from "@/model/iconNames";
import { CommonColors, useTheme } from "@/ui/theme";

/** Three joined points stand for Matter; they are not its official mark. */
export function MatterIcon() {
  const color = useTheme().themeColors.elements.primary.highEmphasis;
  return (
    <Canvas size={[24, 24]}>
      <Path d="M12 4.5L20 19H4Z" fill="none" stroke={color} strokeWidth={2} />
      <Circle cx={12} cy={4.5} r={3.5} fill={color} />
      <Circle cx={4} cy={19} r={3.5} fill={color} />
      <Circle cx={20} cy={19} r={3.5} fill={color} />
    </Canvas>
  );
}

export const ShortcutsIcon = () => (
  <Canvas size={[24, 24]}>
    <Rect width={24} height={24} rx={6} fill={CommonColors.action} />
    <Path
      d="M7 18V14A5 5 0 0 1 12 9H17M14 5.5L17.5 9L14 12.5"
      fill="none"
      stroke={CommonColors.monochrome.white}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Canvas>
);

/** The picture shows the small hub beside a phone, in the ratio 16 : 9. */
export function ShopBannerPicture(props: PictureProps) {
  const colors = usePictureColors();
  return (
    <Canvas size={[320, 180]} {...props}>
      <Rect width={320} height={180} rx={16} fill={colors.wall} />
      <Phone x={44} y={24} colors={colors}>
        <Glyph name={IconName.ControlHome} x={17} y={46} size={36} color={colors.ink} />
      </Phone>
      <Hub x={142} y={93} scale={1.5} colors={colors} />
      <Plant x={230} y={78} colors={colors} />
      <Rect x={24} y={154} width={272} height={6} rx={3} fill={colors.wood} />
    </Canvas>
  );
}
