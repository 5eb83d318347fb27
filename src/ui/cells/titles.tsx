import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { IconButton } from "@/ui/buttons";
import { Spacer } from "@/ui/layout";
import { Caption1Text, SubheadlineBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface SectionTitleProps {
  label?: string;
  style?: StyleProp<ViewStyle>;
  rightComponent?: ReactNode;
  isTextColorHighEmphasis?: boolean;
  isSubheadlineBoldTextStyle?: boolean;
  isLabelMarginLeftIgnored?: boolean;
  isLabelMarginRightIgnored?: boolean;
}

export function SectionTitle({
  label,
  style,
  rightComponent,
  isTextColorHighEmphasis,
  isSubheadlineBoldTextStyle,
  isLabelMarginLeftIgnored,
  isLabelMarginRightIgnored,
}: SectionTitleProps) {
  const { primary } = useTheme().themeColors.elements;
  const Label = isSubheadlineBoldTextStyle ? SubheadlineBoldText : Caption1Text;
  return (
    <View
      style={[
        { height: 40, marginTop: 8 },
        rightComponent ? { flexDirection: "row", justifyContent: "space-between" } : undefined,
        style,
      ]}
    >
      <Label
        role="heading"
        aria-level={2}
        style={{
          marginTop: 16,
          marginLeft: isLabelMarginLeftIgnored ? 0 : 16,
          color: isTextColorHighEmphasis ? primary.highEmphasis : primary.mediumEmphasis,
        }}
      >
        {label}
      </Label>
      {rightComponent && (
        <View style={{ marginTop: 12, marginRight: isLabelMarginRightIgnored ? 0 : 16 }}>
          {rightComponent}
        </View>
      )}
    </View>
  );
}

interface CellTitleProps {
  title?: string;
  onPress?: () => void;
  clickableIcon?: IconName;
  iconAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function CellTitle({
  title,
  onPress,
  clickableIcon = IconName.Info,
  iconAccessibilityLabel = i18n.t("Show a balloon"),
  style,
}: CellTitleProps) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <View style={[{ flexDirection: "row", paddingTop: 16, paddingHorizontal: 16, paddingBottom: 4 }, style]}>
      <Caption1Text style={{ flexShrink: 1, color: mediumEmphasis }}>{title}</Caption1Text>
      <Spacer />
      {onPress && (
        <IconButton
          accessibilityLabel={iconAccessibilityLabel}
          iconColor={mediumEmphasis}
          iconName={clickableIcon}
          onPress={onPress}
        />
      )}
    </View>
  );
}
