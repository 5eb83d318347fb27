import { useFonts } from "expo-font";
import { createContext, type ReactNode, useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Path, Svg, Text } from "react-native-svg";

import type { IconName } from "@/model/iconNames";
import { GRID, useGlyph } from "@/ui/icons/glyphs";
import { useTheme } from "@/ui/theme";

import chartFont from "./font/NotoSansJP-Chart.ttf";
import { tickText } from "./numbers";

const FONT = "NotoSansJP-Chart";
const ANCHORS = { left: "start", center: "middle", right: "end" } as const;

/** No text is drawn while the font is on its way. If it never comes, the phone's own font stands in. */
const FontContext = createContext<string | undefined>(undefined);

interface ChartCanvasProps {
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The surface that a chart is drawn on. Touches pass through it to the view behind. */
export function ChartCanvas({ width, height, style, children }: ChartCanvasProps) {
  const [isLoaded, failure] = useFonts({ [FONT]: chartFont });
  return (
    <View style={[{ width, height, pointerEvents: "none" }, style]}>
      <FontContext value={isLoaded ? FONT : failure ? "sans-serif" : undefined}>
        <Svg width={width} height={height}>
          {children}
        </Svg>
      </FontContext>
    </View>
  );
}

interface ChartTextProps {
  text: string;
  x: number;
  /** The baseline. */
  y: number;
  /** The theme's medium emphasis unless given. */
  color?: string;
  fontSize?: number;
  alignText?: keyof typeof ANCHORS;
}

export function ChartText({ text, x, y, color, fontSize = 11, alignText = "left" }: ChartTextProps) {
  const fontFamily = useContext(FontContext);
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  if (!fontFamily) return null;
  return (
    <Text
      x={x}
      y={y}
      fill={color ?? mediumEmphasis}
      fontFamily={fontFamily}
      fontSize={fontSize}
      textAnchor={ANCHORS[alignText]}
    >
      {text}
    </Text>
  );
}

interface ChartLabelProps extends Omit<ChartTextProps, "text" | "y"> {
  value: number;
  /** The middle of the label. */
  y: number;
  /** The larger the axis, the fewer of the decimals are written. */
  rangeMax: number;
  decimal?: number;
}

export const ChartLabel = ({ value, y, rangeMax, decimal, ...props }: ChartLabelProps) => (
  <ChartText text={value === 0 ? "0" : tickText(value, rangeMax, decimal)} y={y + 4} {...props} />
);

interface ChartIconProps {
  iconName: IconName | undefined;
  /** The top left corner. */
  x: number;
  y: number;
  size?: number;
  color?: string;
}

export function ChartIcon({ iconName, x, y, size = 16, color }: ChartIconProps) {
  const path = useGlyph(iconName);
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  if (!path) return null;
  return (
    <Path d={path} fill={color ?? mediumEmphasis} transform={`translate(${x} ${y}) scale(${size / GRID})`} />
  );
}
