import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import type { ReportedIds } from "@/ui/press";
import { CommonColors, ONE_LINE_CELL_HEIGHT, useAlarmColor, useTheme } from "@/ui/theme";

import { Button } from "./Button";
import { BUTTON_HEIGHT } from "./buttonLooks";

export interface CellStyleButtonProps extends ReportedIds {
  label?: string;
  labelTextColor?: string;
  isTextCentered?: boolean;
  leftIcon?: ReactNode;
  /** The rounded group around it shapes the corners. */
  isInsideCellContainer?: boolean;
  isDisabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function CellStyleButton({
  labelTextColor,
  isTextCentered,
  isInsideCellContainer,
  isDisabled,
  style,
  ...props
}: CellStyleButtonProps) {
  const { elements, surface } = useTheme().themeColors;
  const color = isDisabled ? elements.primary.disabled : labelTextColor || CommonColors.action;
  return (
    <Button
      {...props}
      buttonTextStyle={{ color }}
      disabled={isDisabled}
      style={[
        {
          height: props.leftIcon ? ONE_LINE_CELL_HEIGHT : BUTTON_HEIGHT,
          backgroundColor: surface.default,
          alignItems: isTextCentered ? "center" : "flex-start",
          borderRadius: isInsideCellContainer ? 0 : 16,
        },
        style,
      ]}
      underlayColor={surface.pressed}
    />
  );
}

interface OutlinedButtonProps extends Omit<CellStyleButtonProps, "isTextCentered" | "labelTextColor"> {
  /** The default is "primary". */
  variant?: "primary" | "secondary" | "danger";
}

export function OutlinedButton({ variant = "primary", style, ...props }: OutlinedButtonProps) {
  const { themeColors } = useTheme();
  const { primary } = themeColors.elements;
  const colorOf = {
    primary: primary.highEmphasis,
    secondary: primary.mediumEmphasis,
    danger: useAlarmColor(),
  };
  const color = colorOf[variant] ?? colorOf.primary;
  return (
    <CellStyleButton
      {...props}
      isTextCentered
      labelTextColor={color}
      style={[
        {
          borderWidth: 1,
          borderColor: props.isDisabled ? primary.disabled : color,
          backgroundColor: themeColors.surface.background,
        },
        style,
      ]}
    />
  );
}
