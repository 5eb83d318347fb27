/*
 * Shows one battery level as a percentage with a slider below it. The setting's name picks the
 * title and range, the value to show and the field to change, so one component serves both levels.
 * Levels stay whole numbers in tens of percent, and are multiplied by ten for display alone.
 */
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { CellGroup } from "@/ui/cells";
import { SliderWithTick } from "@/ui/sliders";
import { Title2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import type { LevelSetting, Settings } from "./settings";

/**
 * The keys must match the fields of `Settings`. The two ranges don't meet: discharge ends at 5
 * (50%) and charge starts at 6 (60%).
 */
const LEVELS = {
  runaway_setting: { title: "DEPTH-OF-DISCHARGE", minValue: 0, maxValue: 5 },
  charging_limit_setting: { title: "CHARGE LEVEL", minValue: 6, maxValue: 10 },
} as const;

interface LevelSectionProps {
  applianceId: string;
  name: LevelSetting;
  settings: Settings;
  onChange: (changes: Partial<Settings>) => void;
}

export function LevelSection({ applianceId, name, settings, onChange }: LevelSectionProps) {
  const { branding, elements } = useTheme().themeColors;
  const { title, minValue, maxValue } = LEVELS[name];
  const note = i18n.t("Values from {{minValue}} to {{maxValue}}, representing {{rangeMin}}-{{rangeMax}}%.", {
    minValue,
    maxValue,
    rangeMin: 10 * minValue,
    rangeMax: 10 * maxValue,
  });
  // A level of 3 reads "30%", yet `onChange` passes on 3. Both ends of the range get a tick, hence
  // the added 1: from 6 to 10 there are five labels, "6" to "10".
  return (
    <CellGroup note={note} title={i18n.t(title)}>
      <View style={{ padding: 16 }}>
        <Title2Text style={{ textAlign: "right", color: branding.highEmphasis }}>
          {10 * settings[name]}%
        </Title2Text>
        <SliderWithTick
          accessibilityLabel={i18n.t(title)}
          applianceId={applianceId}
          currentValue={settings[name]}
          itemId={GAScreenItemID.ControlEliiyPower_SelectLevel_Slider}
          maxValue={maxValue}
          minValue={minValue}
          onValueChanged={(level) => onChange({ [name]: level })}
          step={1}
          tickLabels={Array.from({ length: maxValue - minValue + 1 }, (_, step) => String(minValue + step))}
          tickTextColor={elements.primary.mediumEmphasis}
        />
      </View>
    </CellGroup>
  );
}
