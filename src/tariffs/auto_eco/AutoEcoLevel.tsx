import { View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import type { AutoSemLevel } from "@/model/appliance";
import { formatter } from "@/ui/charts/numbers";
import { SliderWithTick } from "@/ui/sliders";
import { BodyText, Caption2Text, DescriptionText, Title3BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

export const LEVELS = {
  1: {
    label: "1: Comfort",
    description:
      "Recommended for those who have the air conditioner on for half a day (5~6 hours). It is activated for up to 2 hours per day.",
    yenPerMonth: 550,
  },
  2: {
    label: "2: Balance",
    description:
      "Recommended for those who turn on the air conditioner during the day (12 hours or so). It is activated for up to 4 hours per day.",
    yenPerMonth: 1100,
  },
  3: {
    label: "3: Saving",
    description:
      "Recommended for those who turn on the air conditioner all day (24 hours a day). It is activated for up to 8 hours per day.",
    yenPerMonth: 2300,
  },
} as const satisfies Record<AutoSemLevel, { label: TextKey; description: TextKey; yenPerMonth: number }>;

interface AutoEcoLevelProps {
  applianceId: string;
  level: AutoSemLevel;
  onUpdateLevel: (level: AutoSemLevel) => void;
  /** The box with the estimate has this colour, or else that of pressed cells. */
  accentColor?: string;
}

/** The user sets the intensity of the saving on a slider, and reads below what that level means. */
export function AutoEcoLevel({ applianceId, level, onUpdateLevel, accentColor }: AutoEcoLevelProps) {
  const { elements, surface } = useTheme().themeColors;
  const { label, description, yenPerMonth } = LEVELS[level];
  const backgroundColor = accentColor ?? surface.pressed;
  return (
    <View style={{ padding: 16, gap: 8 }}>
      <DescriptionText>{i18n.t("ENERGY-SAVING INTENSITY")}</DescriptionText>
      <BodyText style={{ textAlign: "right" }}>{i18n.t(label)}</BodyText>
      <SliderWithTick
        accessibilityLabel={i18n.t("ENERGY-SAVING INTENSITY")}
        applianceId={applianceId}
        currentValue={level}
        itemId="AutoEcoLevel_Slider"
        maxValue={3}
        minValue={1}
        onValueChanged={(value) => onUpdateLevel(value === 1 || value === 3 ? value : 2)}
        step={1}
        tickLabels={["1", "2", "3"]}
        tickTextColor={elements.primary.mediumEmphasis}
      />
      <DescriptionText style={{ marginTop: 8 }}>{i18n.t(description)}</DescriptionText>
      <View style={{ paddingHorizontal: 16, paddingVertical: 8, borderRadius: 8, backgroundColor }}>
        <DescriptionText style={{ lineHeight: 26 }}>
          {i18n.tt("You can save up to {{price}} yen per month.", {
            price: <Title3BoldText>{formatter.format(yenPerMonth)}</Title3BoldText>,
          })}
        </DescriptionText>
      </View>
      <Caption2Text tone="secondary">
        {i18n.t(
          "* This estimated amount is based on past performance by Tavelo.\n* During energy saving operation, the temperature is adjusted by 1~2 degrees according to your air conditioner setting temperature.",
        )}
      </Caption2Text>
    </View>
  );
}
