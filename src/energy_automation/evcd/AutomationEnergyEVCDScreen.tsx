import { useState } from "react";

import { URLs } from "@/api/links";
import { SelectDayOfWeekView, TimePickerCell } from "@/automation/shared/time";
import { i18n } from "@/i18n";
import { convertMomentToUTCHhMmString, toWeekdayFlags, utcTimeOfDay } from "@/model/automationTrigger";
import type { AutomationEnergyEVCDChargingDischarging as Schedule } from "@/model/energyAutomation";
import type { ScreenProps } from "@/navigation/params";
import { CellGroup } from "@/ui/cells";
import { Screen } from "@/ui/screen";
import { TabsHeader } from "@/ui/sheets";

import { editorPage, EnableSwitch, Explanation, NotificationSwitch } from "../editing/parts";
import { useEditor } from "../editing/useEditor";
import { useSave } from "../editing/useSave";

const DESCRIPTIONS = {
  charging: "Charging EV batteries at the set time.",
  discharging: "Discharging EV batteries at the set time.",
} as const;

export function AutomationEnergyEVCDScreen({ params }: ScreenProps<"AutomationEnergyEVCD">) {
  const save = useSave({ evcd: params.automationEVCD });
  const [automation, setAutomation] = useEditor(params.automationEVCD, {
    waitsForChange: true,
    onSave: (evcd) => save({ evcd }),
  });
  const [tab, setTab] = useState(0);
  const name = tab === 0 ? "charging" : "discharging";
  return (
    <Screen contentStyle={editorPage}>
      <TabsHeader
        isInsideContainer
        onPress={setTab}
        selected={tab}
        tabs={[i18n.t("CHARGING"), i18n.t("DISCHARGING")]}
      />
      <Explanation helpURL={URLs.AboutEVCD} text={DESCRIPTIONS[name]} />
      <ScheduleView
        key={name}
        // The wheels of both times can turn at once, so each change builds on the one before.
        change={(changes) => setAutomation((now) => now.with({ [name]: now[name].with(changes) }))}
        schedule={automation[name]}
      />
    </Screen>
  );
}

function ScheduleView({
  schedule,
  change,
}: {
  schedule: Schedule;
  change: (changes: Parameters<Schedule["with"]>[0]) => void;
}) {
  return (
    <>
      <EnableSwitch onChange={(isActive) => change({ isActive })} value={schedule.isActive} />
      <CellGroup style={{ marginBottom: -16 }}>
        <TimePickerCell
          initialValue={utcTimeOfDay(schedule.invokeStartTime)}
          label={i18n.t("Start Time")}
          updateValue={(time) => change({ invokeStartTime: convertMomentToUTCHhMmString(time) })}
        />
        <TimePickerCell
          initialValue={utcTimeOfDay(schedule.invokeEndTime)}
          label={i18n.t("End Time")}
          updateValue={(time) => change({ invokeEndTime: convertMomentToUTCHhMmString(time) })}
        />
      </CellGroup>
      {/* The cloud takes these weekdays as picked, although the times are in UTC. */}
      <SelectDayOfWeekView
        initialLocalDays={toWeekdayFlags(schedule)}
        onUpdatedLocalDays={(days) => change(toWeekdayFlags(days))}
      />
      <NotificationSwitch
        onChange={(notification) => change({ notification })}
        value={schedule.notification}
      />
    </>
  );
}
