import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, useWindowDimensions, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import type { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons/touchables";
import { Icon } from "@/ui/icons";
import type { TouchableProps } from "@/ui/press";
import { BodyText, SubheadlineText } from "@/ui/text";
import { typeScale } from "@/ui/text/typeScale";
import { CommonColors, useTheme } from "@/ui/theme";

import { onTitleLine } from "./HeaderTitle";
import { AddButton } from "./iconButtons";

const buttonLine = onTitleLine(typeScale.body.fontSize);

interface PressProps {
  onPress?: () => void;
  disabled?: boolean;
}

interface TextButtonProps extends PressProps {
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function TextButton({ onPress, disabled, textStyle, style, children }: TextButtonProps) {
  const { primary } = useTheme().themeColors.elements;
  // The button ends 4 points from the window's edge. A larger hit slop would let a browser scroll the screen
  // sideways.
  return (
    <TouchableText
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={[{ paddingHorizontal: 12, paddingVertical: 7 }, style]}
    >
      <BodyText
        style={[
          { fontWeight: "normal", fontStyle: "normal", letterSpacing: 0 },
          disabled ? { color: primary.disabled } : [{ color: primary.highEmphasis }, textStyle],
        ]}
      >
        {children}
      </BodyText>
    </TouchableText>
  );
}

function LinkTextButton(props: TextButtonProps) {
  const { link } = useTheme().themeColors.elements;
  return <TextButton {...props} textStyle={{ color: link }} />;
}

export const SaveButton = (props: PressProps) => (
  <LinkTextButton {...props} style={buttonLine}>
    {i18n.t("Save")}
  </LinkTextButton>
);

export const ModalSheetRightButton = ({ label, ...props }: PressProps & { label?: string }) => (
  <TextButton {...props} textStyle={{ color: CommonColors.action }}>
    {label}
  </TextButton>
);

interface AddEditButtonsProps {
  edit?: boolean;
  onPressAdd?: () => void;
  onPressEdit?: () => void;
}

export const AddEditButtonsView = ({ edit, onPressAdd, onPressEdit }: AddEditButtonsProps) => (
  <View style={{ flexDirection: "row", alignItems: "center", justifyContent: "center", marginRight: 12 }}>
    {!edit && <AddButton onPress={onPressAdd} />}
    <TextButton onPress={onPressEdit} style={[buttonLine, { paddingHorizontal: 6, marginHorizontal: -6 }]}>
      {i18n.t(edit ? "Done" : "Edit")}
    </TextButton>
  </View>
);

interface IconTextButtonProps extends TouchableProps {
  color?: string;
  label?: string;
  leftIconName?: IconName;
  leftIconSize?: number;
  rightIconName?: IconName;
  rightIconSize?: number;
}

export function IconTextButton({
  color,
  label,
  leftIconName,
  leftIconSize = 24,
  rightIconName,
  rightIconSize = 16,
  ...props
}: IconTextButtonProps) {
  const { primary } = useTheme().themeColors.elements;
  const { width } = useWindowDimensions();
  const ink = color || primary.highEmphasis;
  return (
    <TouchableText hitSlop={10} {...props}>
      <View style={{ flexDirection: "row", alignItems: "center", justifyContent: "flex-start" }}>
        {leftIconName && (
          <Icon color={ink} name={leftIconName} size={leftIconSize} style={{ marginRight: 8 }} />
        )}
        <SubheadlineText
          numberOfLines={1}
          style={{
            maxWidth: width - 120,
            marginTop: 3,
            fontWeight: "600",
            letterSpacing: -0.23,
            textAlign: "center",
            color: ink,
          }}
        >
          {label}
        </SubheadlineText>
        {rightIconName && (
          <Icon color={ink} name={rightIconName} size={rightIconSize} style={{ marginLeft: 8 }} />
        )}
      </View>
    </TouchableText>
  );
}
