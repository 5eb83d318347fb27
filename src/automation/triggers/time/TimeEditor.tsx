/*
 * Edits a trigger that fires at one time of day on chosen weekdays. The time and the days are kept
 * in local terms in one state object, and each render turns them into a trigger for
 * useSaveTrigger.
 */
import { useState } from "react";

import { SelectDayOfWeekView } from "@/automation/shared/time";
import { i18n } from "@/i18n";
import type { AutomationTriggerDatetime } from "@/model/automationTrigger";
import { clock } from "@/platform/clock";
import { TimePickerView } from "@/ui/pickers";

import { Group, useSaveTrigger } from "../editorParts";
import type { TriggerEditorProps } from "../triggerEditor";
import { toTimeChoice, toTimeTrigger } from "./timeChoices";

export function TimeEditor({ loaded, onSave }: TriggerEditorProps<AutomationTriggerDatetime>) {
  // The loaded trigger is read on the first render only; later it just supplies the id.
  const [choice, setChoice] = useState(() => toTimeChoice(loaded, new Date(clock.now())));
  useSaveTrigger(toTimeTrigger(choice, loaded), onSave);
  return (
    <>
      <Group>
        <TimePickerView
          dateTimePickerValue={choice.time}
          label={i18n.t("Time")}
          setDateTimePickerValue={(time) => setChoice({ ...choice, time })}
        />
      </Group>
      <SelectDayOfWeekView
        initialLocalDays={choice.days}
        onUpdatedLocalDays={(days) => setChoice({ ...choice, days })}
      />
    </>
  );
}
