/*
 * Edits the main settings of a water heater's automation and shows their effect on a sample day.
 * All controls write to one edited copy, from which the simulation is computed again at each
 * render. The advanced screen works on that copy as well and returns its result into it, so
 * changes from both screens go out together in the single save made here. The automation as first
 * opened is kept beside the copy and goes along to the save and to the advanced screen.
 */
import { useState } from "react";
import { View } from "react-native";

import { URLs } from "@/api/links";
import {
  getSampleSolarPredictionResponse,
  MaxSolarKiloWat,
  type SampleWeather,
} from "@/energy/shared/sampleSolarDay";
import { i18n } from "@/i18n";
import { type AutomationEnergyEcoCute, EcoCuteShiftAggressiveness } from "@/model/energyAutomation";
import type { ScreenProps } from "@/navigation/params";
import { EcoCuteFullShiftChart } from "@/tariffs/shared/solar/EcoCuteFullShiftChart";
import { type Note, TitledGroup } from "@/tariffs/shared/TitledGroup";
import { Tooltip } from "@/ui/bound";
import { CellGroup, OneLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { TabsBarUnderline } from "@/ui/sheets";
import { Caption1Text } from "@/ui/text";

import { ChartRoom, editorPage, EnableSwitch, Explanation, NotificationSwitch } from "../editing/parts";
import { useEditor } from "../editing/useEditor";
import { useSave } from "../editing/useSave";
import { NightStartCell, ShiftModeTabs, WaterLevels } from "./controls";
import {
  type EcoCuteChanges,
  MORNING_ADVICE,
  MorningUsageSettings,
  SHIFT_MODES,
  withParams,
} from "./settings";

/**
 * Built from the same list as the tabs, so the explanations keep the tabs' order and a new mode
 * appears in both.
 */
const SHIFT_NOTE: Note = SHIFT_MODES.map(({ question, description }) => ({
  title: question,
  paragraphs: [description],
}));

const MORNING_NOTE: Note = [
  {
    title: "What is Hot water levels in the morning?",
    paragraphs: [
      "To ensure that there is not a shortage of hot water for use in the morning, the amount of hot water to be used in the morning is boiled at night, even if the next day is sunny.",
      MORNING_ADVICE,
    ],
  },
];

export function AutomationEnergyEcoCuteScreen({
  params,
  navigation,
}: ScreenProps<"AutomationEnergyEcoCute">) {
  // `save` is set up with the automation as opened, and later receives the edited one under the
  // same `ecocute` key.
  const save = useSave({ ecocute: params.automationEcoCute });
  const [automation, setAutomation] = useEditor(params.automationEcoCute, {
    waitsForChange: true,
    onSave: (ecocute) => save({ ecocute }),
  });
  const ecocute = automation.params;
  // Each change starts from the automation of this render, so settings that must change together
  // belong in one call. Two calls before the next render would both start from the same state, and
  // the second would win.
  const change = (changes: EcoCuteChanges) => setAutomation(withParams(automation, changes));
  // `opened` is the automation from the route params, which the wizard behind the advanced screen
  // needs for its own save, while `automationEcoCute` carries the edits made so far. With
  // `setAutomation` as the callback, saving there only updates the copy here.
  const openAdvanced = () =>
    navigation.navigate("AutomationEnergyEcoCuteAdvanced", {
      opened: params.automationEcoCute,
      automationEcoCute: automation,
      afterSavePressed: setAutomation,
    });

  return (
    <Screen contentStyle={editorPage}>
      <Explanation
        helpURL={URLs.AboutEcoCute}
        text="In order to allow as much of the surplus electricity from solar power as possible to be consumed in-house, the nighttime boil-up is kept to a minimum and boil-up is carried out during the daytime, if the amount of solar power generated the following day can be predicted to be sufficient."
      />
      <EnableSwitch onChange={(isActive) => change({ isActive })} value={ecocute.isActive} />
      <View>
        <TitledGroup
          note={SHIFT_NOTE}
          noteLabel={i18n.t("What is Aggressive shift?")}
          title={i18n.t("SHIFT MODE")}
        >
          <View>
            <View style={{ margin: 16, marginTop: 12 }}>
              <ShiftModeTabs change={change} ecocute={ecocute} />
            </View>
            <Simulation automation={automation} />
          </View>
        </TitledGroup>
        <Tooltip
          arrowPosition="right"
          id="ecoCuteAutomationInfoExplanation"
          right={52}
          text={i18n.t("Tap to display explanation")}
          top={-2}
          width={140}
        />
      </View>
      <TitledGroup title={i18n.t("NIGHT-TIME BOILING")}>
        <NightStartCell change={change} ecocute={ecocute} />
      </TitledGroup>
      <TitledGroup
        note={MORNING_NOTE}
        noteLabel={i18n.t("What is Hot water levels in the morning?")}
        title={i18n.t("HOT WATER LEVEL IN THE MORNING")}
      >
        <WaterLevels
          levels={MorningUsageSettings}
          onSelect={(morningUse) => change({ morningUse })}
          selected={ecocute.morningUse}
        />
      </TitledGroup>
      <CellGroup>
        <OneLineTouchableCell
          itemId="AutomationEnergy_EcoCuteAdvancedSettings_Cell"
          label={i18n.t("Advanced Settings")}
          onPress={openAdvanced}
          rightElement={<ChevronIcon />}
        />
      </CellGroup>
      <NotificationSwitch
        onChange={(notification) => change({ notification })}
        value={ecocute.notification}
      />
    </Screen>
  );
}

/**
 * The position of Cloudy among the tabs below. Weather is a plain tab index, so the order Sunny,
 * Cloudy, Rainy must agree with the numbers of `SampleWeather`.
 */
const CLOUDY = 1;

/** The chart shows when the heater would boil on a sample day of each weather. */
function Simulation({ automation }: { automation: AutomationEnergyEcoCute }) {
  // Kept outside the automation, so looking at another weather doesn't count as an edit.
  const [weather, setWeather] = useState<SampleWeather>(CLOUDY);
  // An automation without a shift mode is simulated as Conservative; the setting itself stays
  // unset.
  const mode = automation.params.shiftAggressiveness ?? EcoCuteShiftAggressiveness.Conservative;
  const solar = getSampleSolarPredictionResponse(automation, mode, weather);
  // The cast on the tab index is not checked at run time, so a further tab would also need a
  // sample day of its own. The chart is drawn by a function because its width comes from
  // `ChartRoom`.
  return (
    <>
      <View style={{ marginHorizontal: 16 }}>
        <Caption1Text style={{ textAlign: "center" }} tone="secondary">
          {i18n.t("SIMULATION BY WEATHER")}
        </Caption1Text>
        <TabsBarUnderline
          isInsideContainer
          onPress={(tab) => setWeather(tab as SampleWeather)}
          selected={weather}
          tabs={[i18n.t("Sunny"), i18n.t("Cloudy"), i18n.t("Rainy")]}
        />
      </View>
      <ChartRoom>
        {(width) => <EcoCuteFullShiftChart maxY={MaxSolarKiloWat} solar={solar} width={width} />}
      </ChartRoom>
      <Caption1Text style={{ marginHorizontal: 16, marginBottom: 16 }} tone="secondary">
        {solar.description}
      </Caption1Text>
    </>
  );
}
