import { StyleSheet, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import type { ZarovuRoruUnit } from "@/model/appliance";
import { IconName } from "@/model/iconNames";
import { TouchableButton } from "@/ui/buttons";
import { CircleIcon, Icon, ZarovuRoruIconView } from "@/ui/icons";
import { BodyText, Caption1Text } from "@/ui/text";
import { colors, useTheme } from "@/ui/theme";

import { CAPTION, CIRCLE } from "./commandArea";

interface UnitToggleProps {
  unit: ZarovuRoruUnit;
  isChosen: boolean;
  onPress: () => void;
}

export const UnitToggle = ({ unit, isChosen, onPress }: UnitToggleProps) => (
  <TouchableButton aria-label={unit.image} aria-pressed={isChosen} onPress={onPress}>
    <ZarovuRoruIconView name={unit.image ?? ""} size={24} style={styles.unit} />
    {isChosen && (
      <CircleIcon
        inner={{ backgroundColor: colors.lightishGreen, iconName: IconName.Check }}
        style={styles.check}
      />
    )}
  </TouchableButton>
);

interface HiSpeedModeButtonProps {
  isOn: boolean;
  onPress: () => void;
}

export function HiSpeedModeButton({ isOn, onPress }: HiSpeedModeButtonProps) {
  const { disabled } = useTheme().themeColors.elements.primary;
  const ink = isOn ? colors.white : disabled;
  const look: ViewStyle = isOn
    ? { backgroundColor: colors.robinSEgg }
    : { borderWidth: StyleSheet.hairlineWidth, borderColor: disabled };
  return (
    <TouchableButton
      aria-label="Hi-Speed mode"
      aria-pressed={isOn}
      onPress={onPress}
      style={[styles.speed, look]}
    >
      <Icon color={ink} name={IconName.Energy} size={24} />
      {/* This is the maker's own name for the button, so it is not translated. */}
      <Caption1Text style={{ fontWeight: "bold", color: ink }}>Hi-Speed mode</Caption1Text>
    </TouchableButton>
  );
}

/** The captions are the maker's own names for the buttons, so they stay English in every language. */
const COMMANDS = {
  open: { caption: "Open", icon: IconName.MorninOpen, place: { top: 0, left: 0 } },
  close: { caption: "Close", icon: IconName.MorninClose, place: { top: 0, right: 0 } },
  stop: { caption: "Stop", icon: IconName.ControlStop, place: { bottom: -CAPTION, alignSelf: "center" } },
} as const;

interface CommandProps {
  name: keyof typeof COMMANDS;
  isChosen: boolean;
  onPress: () => void;
}

export function Command({ name, isChosen, onPress }: CommandProps) {
  const { elements, surface } = useTheme().themeColors;
  const { caption, icon, place } = COMMANDS[name];
  const ring = isChosen && { borderWidth: 4, borderColor: colors.robinSEgg };
  return (
    <TouchableButton
      // The header has a "Close" button too, so screen readers say which of the two this is.
      accessibilityHint={i18n.t("A command for the curtain")}
      aria-label={caption}
      aria-pressed={isChosen}
      onPress={onPress}
      style={[styles.command, place]}
    >
      <View style={[styles.circle, { backgroundColor: surface.card.default }, ring]}>
        <Icon color={elements.primary.highEmphasis} name={icon} size={36} />
      </View>
      <BodyText style={[styles.caption, { color: elements.primary.mediumEmphasis }]}>{caption}</BodyText>
    </TouchableButton>
  );
}

const styles = StyleSheet.create({
  unit: { width: 48, height: 48, borderRadius: 24 },
  check: { position: "absolute", top: 36, alignSelf: "center" },
  speed: {
    width: 156,
    height: 48,
    borderRadius: 24,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
  },
  command: { position: "absolute", alignItems: "center" },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: "center",
    justifyContent: "center",
  },
  caption: { height: CAPTION, lineHeight: CAPTION, fontSize: 14 },
});
