/*
 * Edits the less common water heater settings on a copy of the automation that the editor below
 * passes in. Every control sends a small change through one of three helpers, which apply it to
 * the newest state. Saving gives the result to the caller's callback and then leaves the screen.
 * The reset button opens the step wizard instead, and the end condition is picked on a screen of
 * its own that reports back through a callback.
 */
import { i18n, type TextKey } from "@/i18n";
import {
  type EcoCuteHalfShift,
  getEcoCuteThresholdTypeDescription,
  getEcoCuteThresholdTypeLabel,
} from "@/model/energyAutomation";
import { leaveOnce, leaveUnasked, useScreenNavigation } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { type Note, TitledGroup } from "@/tariffs/shared/TitledGroup";
import { OutlinedButton } from "@/ui/buttons";
import { CellGroup, OneLineTouchableCell, SwitchCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { byValue, DrumCell, range, TimeSelectCell, toNumberItems } from "@/ui/pickers";
import { Screen } from "@/ui/screen";
import { Caption1Text } from "@/ui/text";

import { editorPage } from "../editing/parts";
import { useEditor } from "../editing/useEditor";
import { WaterLevels } from "./controls";
import {
  type EcoCuteChanges,
  MaxWaterSettings,
  SelectableMonitoringHours,
  SelectableNoonBoilHours,
  withParams,
} from "./settings";

const NOON_NOTE: Note = [
  {
    title: "What is Daytime Boiling?",
    paragraphs: [
      "When the night boiling is minimized to anticipate sufficient solar power generation, the daytime boiling will start when the power sold exceeds the power consumption of the EcoCute, or when this start time has passed.",
    ],
  },
];

const MAX_WATER_NOTE: Note = [
  {
    title: "What is Maximum amount of hot water?",
    paragraphs: [
      "When night boiling is minimized to anticipate sufficient solar power generation, the water will be boiled until it reaches the selected amount during daytime boiling. ",
      "If the amount of hot water usage is small, such as in a household with a few people, selecting 3 or 4 will save energy.",
    ],
  },
];

/** Nothing is sent from here: Save hands the settings back to the editor below. */
export function AutomationEnergyEcoCuteAdvancedScreen({
  params,
  navigation,
}: ScreenProps<"AutomationEnergyEcoCuteAdvanced">) {
  // The setter takes a function of the newest automation as well as a plain value; the helpers
  // below rely on the function form.
  const [automation, setAutomation] = useEditor(params.automationEcoCute, {
    waitsForChange: true,
    onSave(edited) {
      // The callback runs first, so the editor below already holds the new settings when this
      // screen goes away.
      params.afterSavePressed(edited);
      leaveUnasked(() => leaveOnce(navigation));
    },
  });
  // `seasonalEnergyUse` and `halfShift` can be absent; the groups that edit them are then left out
  // of the screen.
  const {
    noonBoilStartTime,
    maxWater,
    seasonalEnergyUse: power,
    halfShiftEnabled,
    halfShift,
  } = automation.params;
  // Several wheels can turn at once, so each change builds on the one before.
  const change = (changes: EcoCuteChanges) => setAutomation((now) => withParams(now, changes));
  // Only the given season is replaced. With summer 1000 and winter 1500, `{ winter: 1200 }` leaves
  // summer at 1000.
  const changePower = (season: { summer?: number; winter?: number }) =>
    setAutomation((now) =>
      withParams(now, { seasonalEnergyUse: { ...now.params.seasonalEnergyUse, ...season } }),
    );
  // The edit receives a shallow copy of the newest half shift, or an empty object when there is
  // none. The thresholds inside are still shared with the old state, so an edit must replace them
  // with new objects and not write into them.
  const changeHalfShift = (edit: (now: EcoCuteHalfShift) => EcoCuteHalfShift) =>
    setAutomation((now) => withParams(now, { halfShift: edit({ ...now.params.halfShift }) }));

  // The conditions appear only when the switch is on and a half shift exists. Turning the switch
  // off sends just `halfShiftEnabled`, with no change to the conditions themselves. The reset
  // button passes on `opened` as it came, together with the automation as edited so far, so the
  // wizard starts from changes not yet saved here.
  return (
    <Screen contentStyle={editorPage}>
      <TitledGroup
        note={NOON_NOTE}
        noteLabel={i18n.t("What is Daytime Boiling?")}
        title={i18n.t("DAYTIME BOILING")}
      >
        <TimeSelectCell
          label={i18n.t("Start time")}
          selectableHours={SelectableNoonBoilHours}
          setTime={(time) => change({ noonBoilStartTime: time })}
          time={noonBoilStartTime}
        />
      </TitledGroup>
      <TitledGroup
        note={MAX_WATER_NOTE}
        noteLabel={i18n.t("What is Maximum amount of hot water?")}
        title={i18n.t("MAXIMUM AMOUNT OF HOT WATER")}
      >
        <WaterLevels
          levels={MaxWaterSettings}
          onSelect={(level) => change({ maxWater: level })}
          selected={maxWater}
        />
      </TitledGroup>
      {power && (
        <TitledGroup title={i18n.t("POWER OF ECOCUTE")}>
          <PowerSelectCell
            label="Summer"
            setValue={(summer) => changePower({ summer })}
            value={power.summer}
          />
          <PowerSelectCell
            label="Winter"
            setValue={(winter) => changePower({ winter })}
            value={power.winter}
          />
        </TitledGroup>
      )}
      <CellGroup
        note={i18n.t(
          "If the weather forecast is cloudy or rainy and you want to boil off at night, but still want to boil off during the day when the amount of solar power generated exceeds a certain level, turn this on.",
        )}
      >
        <SwitchCell
          label={i18n.t("Rainy day monitoring")}
          onValueChange={(isOn) => change({ halfShiftEnabled: isOn })}
          value={halfShiftEnabled === true}
        />
      </CellGroup>
      {halfShiftEnabled && halfShift && <Conditions change={changeHalfShift} halfShift={halfShift} />}
      <OutlinedButton
        itemId="EcoCuteAdvanced_ResetSettings_Button"
        label={i18n.t("Reset settings")}
        onPress={() =>
          navigation.navigate("AutomationEcoCuteStep", {
            opened: params.opened,
            automationEcoCute: automation,
          })
        }
      />
    </Screen>
  );
}

interface ConditionsProps {
  halfShift: EcoCuteHalfShift;
  /**
   * Takes a function rather than a finished half shift, so that a change is applied to the newest
   * state and not to the `halfShift` prop, which may be older by the time the change arrives.
   */
  change: (edit: (now: EcoCuteHalfShift) => EcoCuteHalfShift) => void;
}

/** These conditions start the boiling on a day that was planned for the night, and stop it. */
function Conditions({ halfShift, change }: ConditionsProps) {
  const navigation = useScreenNavigation();
  const { invokeStartTime, invokeEndTime, invokeThreshold, abortThreshold } = halfShift;
  // The condition screen gets the type as it is at the moment of opening, to mark the current
  // choice. It doesn't follow later changes.
  const openEndConditions = () =>
    navigation.navigate("AutomationEnergyEcoCuteCondition", {
      initialEndCondition: abortThreshold?.type,
      // Called from the condition screen while this one waits beneath it. Only the type is
      // replaced: `{ type: "buy", value: 500 }` becomes `{ type: "battery_discharge", value: 500
      // }`, and the user's threshold value survives.
      setEndCondition: (type) =>
        change((now) => ({ ...now, abortThreshold: { ...now.abortThreshold, type } })),
    });
  // Either threshold may be missing. Spreading undefined adds nothing, so the first choice creates
  // a threshold with that one field, and the other stays unset until it is chosen too.
  return (
    <>
      <TitledGroup title={i18n.t("START CONDITION OF DAYTIME BOILING")}>
        <TimeSelectCell
          label={i18n.t("Monitoring start time")}
          selectableHours={SelectableMonitoringHours}
          setTime={(time) => change((now) => ({ ...now, invokeStartTime: time }))}
          time={invokeStartTime}
        />
        <TimeSelectCell
          label={i18n.t("Monitoring end time")}
          selectableHours={SelectableMonitoringHours}
          setTime={(time) => change((now) => ({ ...now, invokeEndTime: time }))}
          time={invokeEndTime}
        />
        <PowerSelectCell
          label="Sell Threshold"
          setValue={(value) =>
            change((now) => ({ ...now, invokeThreshold: { ...now.invokeThreshold, value } }))
          }
          value={invokeThreshold?.value}
        />
      </TitledGroup>
      <TitledGroup title={i18n.t("END CONDITION")}>
        <OneLineTouchableCell
          itemId="AutomationEnergy_EcoCuteEndCondition_Cell"
          label={getEcoCuteThresholdTypeLabel(abortThreshold?.type)}
          onPress={openEndConditions}
          rightElement={<ChevronIcon />}
        />
        <PowerSelectCell
          label="EcoCuteThreshold"
          setValue={(value) =>
            change((now) => ({ ...now, abortThreshold: { ...now.abortThreshold, value } }))
          }
          value={abortThreshold?.value}
        />
      </TitledGroup>
      <Caption1Text style={{ marginTop: -8, marginHorizontal: 16 }} tone="secondary">
        {getEcoCuteThresholdTypeDescription(abortThreshold?.type)}
      </Caption1Text>
    </>
  );
}

/**
 * Steps of 100 W, built once when the module loads and shared by the four power cells.
 */
const WATTS = toNumberItems(range(100, 10_000, 100));

interface PowerSelectCellProps {
  label: TextKey;
  /**
   * Undefined while no power has been chosen.
   */
  value: number | undefined;
  setValue: (watts: number) => void;
}

/**
 * The `value` written after the spread overrides any that `byValue` supplies. A dash stands for an
 * unset power, while 0 would still show as 0.
 */
const PowerSelectCell = ({ label, value, setValue }: PowerSelectCellProps) => (
  <DrumCell
    {...byValue(WATTS, value, setValue)}
    drumItemId="EcoCuteAdvanced_PowerSelect_Drum"
    itemId="PowerSelect_Cell"
    label={i18n.t(label)}
    unit="W"
    value={String(value ?? "-")}
  />
);
