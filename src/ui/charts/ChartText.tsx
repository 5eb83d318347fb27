import { useFonts } from "expo-font";
import { createContext, type ReactNode, useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { Path, Svg, Text } from "react-native-svg";

import { IconName } from "@/model/iconNames";
import { GRID, useGlyph } from "@/ui/icons/glyphs";
import { CommonColors, useTheme } from "@/ui/theme";

import chartFont from "./font/NotoSansJP-Chart.ttf";
import { tickText } from "./numbers";

const FONT = "NotoSansJP-Chart";
const ANCHORS = { left: "start", center: "middle", right: "end" } as const;

/** No text is drawn while the font is loading. If loading fails, the phone's own font is used. */
const FontContext = createContext<string | undefined>(undefined);

interface ChartCanvasProps {
  width: number;
  height: number;
  /** A screen reader says this of the whole drawing. A phone's doesn't read the texts in it. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Charts are drawn on this surface. Touches pass through it to the view behind. */
export function ChartCanvas({ width, height, label, style, children }: ChartCanvasProps) {
  const [isLoaded, failure] = useFonts({ [FONT]: chartFont });
  return (
    <View
      {...(label && { accessible: true, "aria-label": label, role: "img" })}
      style={[{ width, height, pointerEvents: "none" }, style]}
    >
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
  /** This is the text's baseline. */
  y: number;
  /** The default is the theme's medium emphasis. */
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
  /** This is the middle of the label. */
  y: number;
  /** The larger this maximum, the fewer decimals the label gets. */
  rangeMax: number;
  decimal?: number;
}

export const ChartLabel = ({ value, y, rangeMax, decimal, ...props }: ChartLabelProps) => (
  <ChartText text={value === 0 ? "0" : tickText(value, rangeMax, decimal)} y={y + 4} {...props} />
);

/** The weather has colours of its own; clouds and the moon stay as quiet as the labels. */
const OWN_FILLS: Partial<Record<IconName, string>> = {
  [IconName.WeatherSunny]: CommonColors.orange.orange300,
  [IconName.WeatherSunnyCloudy]: CommonColors.amber.amber600,
  [IconName.WeatherRain]: CommonColors.blue.blue300,
  [IconName.WeatherSnow]: CommonColors.aqua.aqua300,
};

interface ChartIconProps {
  iconName: IconName | undefined;
  /** The position is that of the top left corner. */
  x: number;
  y: number;
  size?: number;
  color?: string;
}

export function ChartIcon({ iconName, x, y, size = 16, color }: ChartIconProps) {
  const path = useGlyph(iconName);
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  if (!iconName || !path) return null;
  const fill = color ?? OWN_FILLS[iconName] ?? mediumEmphasis;
  return <Path d={path} fill={fill} transform={`translate(${x} ${y}) scale(${size / GRID})`} />;
}
