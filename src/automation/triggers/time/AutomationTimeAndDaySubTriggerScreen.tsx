/*
 * Lets the user limit a trigger to certain times and weekdays, or remove that limit. The stored
 * condition is turned into a period in local time, which stays in this screen's state while it is
 * edited. Saving turns the period back into a filter, checks it, and only then dispatches it and
 * leaves the screen. An undefined period stands for "Always" throughout.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { useSaveButton } from "@/automation/shared/editors/useSaveButton";
import { SelectDayOfWeekView } from "@/automation/shared/time";
import { updateAutomationFilterDatetime } from "@/automation/state";
import { i18n } from "@/i18n";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { clock } from "@/platform/clock";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { CellGroup, SwitchCell } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { TimePickerView } from "@/ui/pickers";
import { Screen } from "@/ui/screen";

import { EitherOr } from "../editorParts";
import { objectionTo, type PeriodChoice, toPeriodChoice, toTimeFilter } from "./timeChoices";

const now = () => new Date(clock.now());

/** Save writes the condition into the working copy at once, even if the trigger's editor is then cancelled. */
export function AutomationTimeAndDaySubTriggerScreen({
  navigation,
}: ScreenProps<"AutomationTimeAndDaySubTrigger">) {
  const dispatch = useAppDispatch();
  // The state below takes this value on the first render only, so a later change in the store
  // doesn't overwrite what the user is editing.
  const stored = useAppSelector(({ automation }) => automation.filterDatetime);
  // There is no period while "Always" is chosen.
  const [period, setPeriod] = useState(() => stored && toPeriodChoice(stored, now()));

  useSaveButton(() => {
    // For "Always" both the filter and the objection are undefined, so the dispatch below stores
    // undefined and thereby removes the condition. An objection is told to the user, and the
    // screen stays open with nothing stored.
    const filter = period && toTimeFilter(period, now());
    const objection = filter && objectionTo(filter);
    if (objection) return tell(objection);
    dispatch(updateAutomationFilterDatetime(filter));
    leaveOnce(navigation);
  });

  // Choosing "Always" discards the edited period. Choosing "Custom" afterwards starts again from
  // the stored condition, or from the default if there is none, while pressing "Custom" twice
  // keeps the edits.
  return (
    <Screen>
      <EitherOr
        first={{ label: i18n.t("Always"), itemId: GAScreenItemID.AutomationTimeAndDay_Always_Cell }}
        isFirst={!period}
        onChange={(isAlways) => setPeriod(isAlways ? undefined : (period ?? toPeriodChoice(stored, now())))}
        second={{ label: i18n.t("Custom"), itemId: GAScreenItemID.AutomationTimeAndDay_Custom_Cell }}
      />
      {period && (
        <PeriodView
          onChange={(changes) => setPeriod((current) => current && { ...current, ...changes })}
          period={period}
        />
      )}
    </Screen>
  );
}

interface PeriodViewProps {
  period: PeriodChoice;
  /**
   * A change holds only the members that differ. The screen merges it into the latest period, and
   * ignores it if "Always" has been chosen meanwhile.
   */
  onChange: (changes: Partial<PeriodChoice>) => void;
}

/**
 * "All day" hides both time pickers but leaves start and end in the period, so switching it off
 * shows the earlier times again.
 */
const PeriodView = ({ period, onChange }: PeriodViewProps) => (
  <>
    <CellGroup title={i18n.t("TIME")}>
      <SwitchCell
        label={i18n.t("All day")}
        onValueChange={(isAllDay) => onChange({ isAllDay })}
        value={period.isAllDay}
      />
      {!period.isAllDay && (
        <TimePickerView
          dateTimePickerValue={period.start}
          label={i18n.t("Start Time")}
          setDateTimePickerValue={(start) => onChange({ start })}
        />
      )}
      {!period.isAllDay && (
        <TimePickerView
          dateTimePickerValue={period.end}
          label={i18n.t("End Time")}
          setDateTimePickerValue={(end) => onChange({ end })}
        />
      )}
    </CellGroup>
    <SelectDayOfWeekView initialLocalDays={period.days} onUpdatedLocalDays={(days) => onChange({ days })} />
  </>
);
