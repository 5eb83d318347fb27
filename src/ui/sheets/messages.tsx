import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { useSaid } from "@/ui/hooks";
import { Touchable } from "@/ui/press";
import { DescriptionText } from "@/ui/text";
import { CommonColors, type Palette, useTheme } from "@/ui/theme";

interface BannerProps {
  bannerComponent: ReactNode;
  height?: number;
  backgroundColor?: string;
  /** This colour shows while the view is pressed. */
  underlayColor?: string;
  rightElement?: ReactNode;
  flexDirection?: ViewStyle["flexDirection"];
  viewStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function Banner({
  bannerComponent,
  height,
  backgroundColor,
  underlayColor,
  rightElement,
  flexDirection,
  viewStyle,
  onPress,
}: BannerProps) {
  const { themeCellStyle } = useTheme();
  return (
    <View style={[themeCellStyle.roundRect, { height, backgroundColor }, viewStyle]}>
      <Touchable onPress={onPress} style={{ flex: 1, flexDirection }} underlayColor={underlayColor}>
        {bannerComponent}
        {rightElement && (
          <View style={{ paddingHorizontal: 16, justifyContent: "center" }}>{rightElement}</View>
        )}
      </Touchable>
    </View>
  );
}

type Severity = "success" | "warn" | "error";

const textColors: Record<Severity, string> = {
  success: CommonColors.green.green800,
  warn: CommonColors.amber.amber600,
  error: CommonColors.red.red400,
};

const backgrounds: Record<Severity, (brand: Palette["brand"]) => string> = {
  success: ({ green }) => green.green100,
  warn: ({ sand }) => sand.sand50,
  error: ({ red }) => red.red50,
};

interface SimpleSnackbarProps {
  open: boolean;
  severity: Severity;
  message?: string;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export function SimpleSnackbar({ open, severity, message, containerStyle, style }: SimpleSnackbarProps) {
  const { themeColors, themeCellStyle } = useTheme();
  useSaid(open ? message : undefined);
  if (!open) return null;
  return (
    <View role={severity === "error" ? "alert" : "status"} style={[themeCellStyle.roundRect, containerStyle]}>
      <View
        style={[
          {
            flexDirection: "row",
            alignItems: "center",
            padding: 16,
            backgroundColor: backgrounds[severity](themeColors.brand),
          },
          style,
        ]}
      >
        <DescriptionText
          style={{ flexShrink: 1, marginRight: 8, textAlign: "left", color: textColors[severity] }}
        >
          {message}
        </DescriptionText>
      </View>
    </View>
  );
}
