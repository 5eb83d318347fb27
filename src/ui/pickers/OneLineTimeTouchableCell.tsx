import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import { TouchableTextWithBackground } from "@/ui/buttons";
import { BodyText, Caption1Text, Title2Text } from "@/ui/text";
import { CommonColors, type Palette, useTheme } from "@/ui/theme";

interface OneLineTimeTouchableCellProps {
  label?: string;
  /** The time has the form "HH:mm". */
  time?: string;
  themeColors?: Palette;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  leftIcon?: () => ReactNode;
  isHourEdited?: boolean;
  isMinuteEdited?: boolean;
  onHourPress: (hour: number) => void;
  onMinutePress: (minute: number) => void;
}

export function OneLineTimeTouchableCell({
  label,
  time,
  themeColors,
  style,
  textStyle,
  leftIcon,
  isHourEdited,
  isMinuteEdited,
  onHourPress,
  onMinutePress,
}: OneLineTimeTouchableCellProps) {
  const shown = useTheme().themeColors;
  const colors = themeColors ?? shown;
  const [hour = "00", minute = "00"] = time?.split(":") ?? [];
  return (
    <View style={[{ flexDirection: "row", alignItems: "center", justifyContent: "space-between" }, style]}>
      <View style={{ flexDirection: "row", alignItems: "center", flexShrink: 1, flexGrow: time ? 0 : 1 }}>
        {leftIcon && <View style={{ marginRight: 12 }}>{leftIcon()}</View>}
        <BodyText
          numberOfLines={2}
          style={[{ flexShrink: 1, color: colors.elements.primary.highEmphasis }, textStyle]}
        >
          {label}
        </BodyText>
      </View>
      <View aria-label={label} role="group" style={{ flexDirection: "row", alignItems: "center" }}>
        <TimeBox
          colors={colors}
          isEdited={isHourEdited}
          name={i18n.t("Hour")}
          onPress={onHourPress}
          text={hour}
        />
        <Suffix colors={colors}>{i18n.t("TimeSelectHour")}</Suffix>
        <TimeBox
          colors={colors}
          isEdited={isMinuteEdited}
          name={i18n.t("Minute")}
          onPress={onMinutePress}
          text={minute}
        />
        <Suffix colors={colors}>{i18n.t("TimeSelectMinute")}</Suffix>
      </View>
    </View>
  );
}

interface TimeBoxProps {
  colors: Palette;
  name: string;
  text: string;
  isEdited?: boolean;
  onPress: (value: number) => void;
}

const TimeBox = ({ colors, name, text, isEdited = false, onPress }: TimeBoxProps) => (
  <TouchableTextWithBackground
    accessibilityLabel={`${name} ${text}`}
    aria-expanded={isEdited}
    colors={colors}
    onPress={() => onPress(Number(text))}
    viewStyle={{
      height: 36,
      marginHorizontal: 4,
      paddingHorizontal: 8,
      paddingVertical: 4,
      borderRadius: 6,
      borderWidth: 1,
      borderColor: isEdited ? CommonColors.action : colors.surface.container,
    }}
  >
    <Title2Text style={{ color: isEdited ? CommonColors.action : colors.elements.primary.highEmphasis }}>
      {text}
    </Title2Text>
  </TouchableTextWithBackground>
);

const Suffix = ({ colors, children }: { colors: Palette; children: string }) => (
  <Caption1Text style={{ color: colors.elements.primary.mediumEmphasis }}>{children}</Caption1Text>
);
