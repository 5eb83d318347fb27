import type { ReactNode } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { TextField2 } from "@/ui/fields/TextField2";
import type { ReportedIds } from "@/ui/press";
import { BodyText, Title3Text } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import { OneLineCell } from "./LineCells";
import { TouchableCell } from "./TouchableCell";

function ValueBox({ isEdited, children }: { isEdited?: boolean; children: ReactNode }) {
  const { surface } = useTheme().themeColors;
  return (
    <View
      style={{
        height: 36,
        paddingHorizontal: 16,
        alignItems: "center",
        justifyContent: "center",
        borderRadius: 6,
        borderWidth: 1,
        borderColor: isEdited ? CommonColors.action : surface.container,
        backgroundColor: surface.container,
      }}
    >
      {children}
    </View>
  );
}

function Unit({ children }: { children?: string }) {
  if (!children) return null;
  return (
    <Title3Text numberOfLines={1} style={{ marginLeft: 8 }} tone="secondary">
      {children}
    </Title3Text>
  );
}

const Side = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: "row", alignItems: "center" }}>{children}</View>
);

interface RightTextCellProps {
  label?: ReactNode;
  rightText?: string;
  rightTextColor?: string;
}

export function OneLineWithRightTextCell({ label, rightText, rightTextColor }: RightTextCellProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <OneLineCell
      keepsLabel
      label={label}
      rightElement={
        <BodyText
          style={{ maxWidth: "100%", textAlign: "right", color: rightTextColor || primary.mediumEmphasis }}
        >
          {rightText}
        </BodyText>
      }
    />
  );
}

interface RightValueCellProps extends ReportedIds {
  label?: ReactNode;
  rightValue?: string;
  rightText?: string;
  elementBeforeRightValue?: ReactNode;
  /** This is true while the cell's picker is open. */
  isRightValueEdited?: boolean;
  onRightValuePress?: () => void;
}

export function OneLineWithRightValueTextTouchableCell({
  label,
  rightValue,
  rightText,
  elementBeforeRightValue,
  isRightValueEdited,
  onRightValuePress,
  ...ids
}: RightValueCellProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TouchableCell {...ids} aria-expanded={isRightValueEdited} onPress={onRightValuePress}>
      <OneLineCell
        label={label}
        rightElement={
          <Side>
            {elementBeforeRightValue}
            {rightValue && (
              <ValueBox isEdited={isRightValueEdited}>
                <Title3Text
                  numberOfLines={1}
                  style={{ color: isRightValueEdited ? CommonColors.action : primary.highEmphasis }}
                >
                  {rightValue}
                </Title3Text>
              </ValueBox>
            )}
            <Unit>{rightText}</Unit>
          </Side>
        }
      />
    </TouchableCell>
  );
}

interface RightTextFieldCellProps {
  label?: ReactNode;
  rightTextFieldValue: string;
  rightText?: string;
  maxLength?: number;
  selectTextOnFocus?: boolean;
  onTextFieldValueChange: (text: string) => void;
  onTextFieldEndEditing?: () => void;
}

export function OneLineWithRightTextFieldCell({
  label,
  rightTextFieldValue,
  rightText,
  maxLength,
  selectTextOnFocus,
  onTextFieldValueChange,
  onTextFieldEndEditing,
}: RightTextFieldCellProps) {
  const { primary } = useTheme().themeColors.elements;
  const longest = maxLength || 4;
  return (
    <OneLineCell
      label={label}
      rightElement={
        <Side>
          <ValueBox>
            <TextField2
              maxLength={longest}
              onChangeText={onTextFieldValueChange}
              onEndEditing={onTextFieldEndEditing}
              placeholder=""
              returnKeyType="done"
              // A browser's input does not grow with its text.
              style={{
                flex: 0,
                width: Math.max(longest, 2) * 12,
                fontSize: 20,
                textAlign: "center",
                color: primary.highEmphasis,
                paddingVertical: 0,
              }}
              textInputProps={{
                keyboardType: "number-pad",
                // An iPhone's number pad has no return key. React Native puts this button over it, in English.
                inputAccessoryViewButtonLabel: i18n.t("Done"),
                selectTextOnFocus,
                "aria-label": typeof label === "string" ? label : undefined,
              }}
              value={rightTextFieldValue}
            />
          </ValueBox>
          <Unit>{rightText}</Unit>
        </Side>
      }
    />
  );
}
