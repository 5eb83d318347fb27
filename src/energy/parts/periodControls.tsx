/*
 * Provides the controls for choosing a graph's period: a row of mode buttons, and a pair of arrows
 * around the period's name. Both keep no state, so the caller has to pass the new selection or
 * name back in after a press. A missing action has a meaning throughout: the mode button has
 * nothing to call, and the arrow is disabled.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import type { EnergyGraphMode } from "@/store/rootState";
import { TouchableButton } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { Touchable, useReportedPress } from "@/ui/press";
import { Caption1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** These labels are not translated. */
const LABELS: Record<EnergyGraphMode, string> = { DAY: "1D", WEEK: "1W", MONTH: "1M", YEAR: "1Y" };

interface ModeCellProps {
  label: string;
  isSelected: boolean;
  itemId: string;
  onPress?: () => void;
}

function ModeCell({ label, isSelected, itemId, onPress }: ModeCellProps) {
  const { branding } = useTheme().themeColors;
  // The modes of one switch share the same item id, so the id alone doesn't tell which of them was
  // pressed.
  const press = useReportedPress<unknown>({ contentType: "clickable", itemId, onPress });
  const look = isSelected
    ? { backgroundColor: branding.highEmphasis, borderColor: branding.highEmphasis }
    : { borderColor: branding.disabled };
  // The touch area grows by 2 on each side, which exactly fills the gap of 4 between neighbours
  // without overlapping.
  return (
    <Touchable
      aria-pressed={isSelected}
      hitSlop={2}
      onPress={press}
      pressedOpacity={0.6}
      style={[styles.mode, look]}
    >
      <Caption1BoldText tone={isSelected ? "inverse" : "secondary"}>{label}</Caption1BoldText>
    </Touchable>
  );
}

/**
 * The type parameter ties the callback to the offered modes: a caller that offers only DAY and
 * WEEK gets only these two in `onSelect`.
 */
interface GraphSwitchModeProps<Mode> {
  modes: readonly Mode[];
  selected: Mode;
  itemId: string;
  /** With this, `onSelect` is also called for a press on the period that is already selected. */
  reselects?: boolean;
  onSelect: (mode: Mode) => void;
}

export function GraphSwitchMode<Mode extends EnergyGraphMode>(props: GraphSwitchModeProps<Mode>) {
  const { modes, selected, itemId, reselects, onSelect } = props;
  // With DAY selected and `reselects` unset, DAY gets no action while the others call `onSelect`
  // with their own mode.
  return (
    <View style={styles.modes}>
      {modes.map((mode) => (
        <ModeCell
          key={mode}
          label={LABELS[mode]}
          isSelected={mode === selected}
          itemId={itemId}
          onPress={reselects || mode !== selected ? () => onSelect(mode) : undefined}
        />
      ))}
    </View>
  );
}

/**
 * One arrow icon serves both directions and is mirrored for Next. The action's presence decides
 * both the disabled state and the colour, so these can't disagree.
 */
function StepButton({ label, onPress }: { label: "Previous" | "Next"; onPress?: () => void }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TouchableButton aria-label={i18n.t(label)} disabled={!onPress} onPress={onPress} style={styles.step}>
      <Icon
        name={IconName.Arrow}
        size={16}
        color={onPress ? primary.highEmphasis : primary.disabled}
        style={label === "Next" && { transform: [{ scaleX: -1 }] }}
      />
    </TouchableButton>
  );
}

interface DateStepperProps {
  /** A button without an action is disabled. */
  onBack?: () => void;
  onNext?: () => void;
  /** The children name the period in words. */
  children: ReactNode;
}

/**
 * A disabled arrow still takes up its fixed width, so the children between the two don't shift at
 * the end of the range.
 */
export const DateStepper = ({ onBack, onNext, children }: DateStepperProps) => (
  <View style={styles.stepper} testID="energy-stepper">
    <StepButton label="Previous" onPress={onBack} />
    {children}
    <StepButton label="Next" onPress={onNext} />
  </View>
);

const styles = StyleSheet.create({
  modes: { flexDirection: "row", justifyContent: "center", gap: 4 },
  mode: {
    width: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
  },
  stepper: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  step: { width: 44, height: 48, alignItems: "center", justifyContent: "center" },
});
