import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

import { type ReportedIds, Touchable, useReportedPress } from "@/ui/press";
import { HeadlineText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { buttonLook } from "./buttonLooks";

export interface ButtonProps extends ReportedIds {
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  outlined?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  underlayColor?: string;
  /** Takes all free space along its parent's main axis, so that two buttons share a row. */
  flex?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: () => ReactNode;
  testID?: string;
  /** Draws this button in that theme, whatever theme is shown. */
  theme?: string;
}

export function Button({
  label,
  onPress,
  disabled,
  outlined,
  style,
  buttonTextStyle,
  underlayColor,
  flex,
  leftIcon,
  rightIcon,
  testID,
  theme,
  itemId,
  applianceId,
}: ButtonProps) {
  const { currentTheme } = useTheme();
  const look = buttonLook(theme ?? currentTheme, outlined, disabled);
  const press = useReportedPress({
    contentType: "button",
    onPress: onPress && (() => onPress()),
    itemId,
    applianceId,
  });

  return (
    <View style={flex && { flex: 1 }} testID={testID}>
      <Touchable
        disabled={disabled}
        onPress={() => press()}
        style={[look.container, rightIcon && { flexDirection: "row" }, style]}
        underlayColor={underlayColor ?? look.underlayColor}
      >
        <View style={{ flexDirection: "row", alignItems: "center", maxWidth: "100%" }}>
          {leftIcon && !outlined && (
            <View
              style={{
                width: 24,
                height: 24,
                marginRight: 8,
                alignItems: "center",
                justifyContent: "center",
              }}
            >
              {leftIcon}
            </View>
          )}
          <HeadlineText numberOfLines={1} style={[{ flexShrink: 1 }, look.label, buttonTextStyle]}>
            {label}
          </HeadlineText>
          {rightIcon?.()}
        </View>
      </Touchable>
    </View>
  );
}
