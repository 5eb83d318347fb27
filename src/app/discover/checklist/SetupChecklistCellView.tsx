import { View } from "react-native";

import { i18n } from "@/i18n";
import { TouchableText } from "@/ui/buttons";
import { ThreeLineCell, TwoLineCell, TwoLineTouchableCell } from "@/ui/cells";
import { CheckIcon, ChevronIcon, Icon } from "@/ui/icons";
import { DescriptionText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

import type { Step } from "./steps";

interface SetupChecklistCellProps {
  step: Step;
  isDone: boolean;
  onStart: () => void;
  onAgain: () => void;
}

/** An open step is one large button. On a finished step only the link can be pressed. */
export function SetupChecklistCellView({ step, isDone, onStart, onAgain }: SetupChecklistCellProps) {
  const { primary } = useTheme().themeColors.elements;
  const cell = {
    label: i18n.t(step.label),
    description: i18n.t(step.description),
    leftElement: (
      <View style={{ width: 32, height: 32, alignItems: "center", justifyContent: "center" }}>
        <Icon color={primary.highEmphasis} name={step.iconName} size={28} />
      </View>
    ),
  };
  if (!isDone)
    return (
      <TwoLineTouchableCell {...cell} itemId={step.itemId} onPress={onStart} rightElement={<ChevronIcon />} />
    );

  const check = (
    <View accessible aria-label={i18n.t("Done")} role="img">
      <CheckIcon color={CommonColors.green.green300} size={24} />
    </View>
  );
  if (!step.again) return <TwoLineCell {...cell} rightElement={check} />;
  return (
    <ThreeLineCell
      {...cell}
      rightElement={check}
      thirdLine={
        <TouchableText hitSlop={8} onPress={onAgain} style={{ alignSelf: "flex-start" }}>
          <DescriptionText tone="action">{i18n.t(step.again.label)}</DescriptionText>
        </TouchableText>
      }
    />
  );
}
