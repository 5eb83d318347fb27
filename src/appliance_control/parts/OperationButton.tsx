import { Children, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { TouchableButton } from "@/ui/buttons";
import { Icon, type IconName } from "@/ui/icons";
import { Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface OperationButtonProps {
  label: string;
  icon: IconName;
  iconSize?: number;
  /** The glyph takes this colour while the function that the button switches is running. */
  runningColor?: string | false;
  /** The current one of several modes is drawn inverted and takes no press. */
  isCurrent?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export function OperationButton(props: OperationButtonProps) {
  const { label, icon, iconSize = 32, runningColor, isCurrent, disabled, onPress } = props;
  const { elements, surface, branding } = useTheme().themeColors;
  const isInverted = isCurrent && !disabled;
  const enabledColor = isInverted ? elements.secondary.highEmphasis : runningColor || branding.highEmphasis;
  return (
    <TouchableButton
      aria-label={label}
      aria-pressed={isCurrent ?? ("runningColor" in props ? Boolean(runningColor) : undefined)}
      disabled={disabled || isCurrent}
      onPress={onPress}
      style={styles.button}
    >
      <View
        style={[
          styles.circle,
          { backgroundColor: isInverted ? branding.highEmphasis : surface.card.default },
        ]}
      >
        <Icon color={disabled ? elements.primary.disabled : enabledColor} name={icon} size={iconSize} />
      </View>
      <Caption1Text style={styles.label} tone="secondary">
        {label}
      </Caption1Text>
    </TouchableButton>
  );
}

/** Each button gets the same room, so that the circles stand evenly whatever their labels. */
export const ButtonRow = ({ buttonWidth = 120, children }: { buttonWidth?: number; children: ReactNode }) => (
  <View style={styles.row}>
    {Children.map(
      children,
      (button) => button && <View style={{ width: buttonWidth, flexShrink: 1 }}>{button}</View>,
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignSelf: "stretch", justifyContent: "center" },
  button: { alignSelf: "center", alignItems: "center", maxWidth: "100%" },
  circle: { width: 64, height: 64, borderRadius: 32, alignItems: "center", justifyContent: "center" },
  label: { marginTop: 8, textAlign: "center" },
});
