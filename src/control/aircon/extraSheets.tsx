/*
 * Draws the bodies of the sheets for an air conditioner's extras: a list of options for humidity,
 * and a switch with a time for the sleep mode. The humidity view holds no state and hands a tapped
 * option straight to its caller. The sleep view keeps a draft of switch and time and reports it
 * whenever either changes, so the caller has the current value at hand when the user saves.
 */
import { useEffect, useEffectEvent, useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { OptionList, OptionSheetBody } from "@/control/shared/aircon";
import { i18n } from "@/i18n";
import type { AirConExtra } from "@/model/aircon";
import { convertMomentToUTCHhMmString, localHhMmString, utcTimeOfDay } from "@/model/automationTrigger";
import { IconName } from "@/model/iconNames";
import { CellGroup, OneLineCell, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";
import { Switch } from "@/ui/fields";
import { TimePicker } from "@/ui/pickers";
import { BodyText } from "@/ui/text";

function Description({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <BodyText style={{ marginTop: 16, marginHorizontal: 16 }} tone="secondary">
      {text}
    </BodyText>
  );
}

/**
 * The keys double as the type of the view's kind, so another humidity extra needs an entry here
 * before it can be passed.
 */
const HUMIDITY = {
  humid: {
    icon: IconName.ControlHumidify,
    itemId: GAScreenItemID.AirConditionerExtraHumidify_Item_Cell,
  },
  dehumid: {
    icon: IconName.ControlDehumidify,
    itemId: GAScreenItemID.AirConditionerExtraDehumidify_Item_Cell,
  },
};

interface HumidityViewProps {
  kind: keyof typeof HUMIDITY;
  extra: AirConExtra;
  selectedOption: string;
  onOptionPressed: (value: string) => void;
}

export function HumidityView({ kind, extra, selectedOption, onOptionPressed }: HumidityViewProps) {
  const { icon, itemId } = HUMIDITY[kind];
  // An extra without options shows nothing at all, not even its title or description.
  if (!extra.options) return null;
  return (
    <OptionSheetBody icon={icon} title={extra.text ?? ""}>
      <OptionList
        itemId={itemId}
        onPress={onOptionPressed}
        options={extra.options}
        selected={selectedOption}
      />
      <Description text={extra.description} />
    </OptionSheetBody>
  );
}

interface WakeUpTimeViewProps {
  applianceId: string;
  extraDescription?: string;
  isExtraActive: boolean;
  /** The time is written "HH:mm" in UTC. */
  extraTime: string;
  /** The callback gets "off" or a UTC time, once on mount and after every change. */
  onTimeChanged: (value: string) => void;
}

export function AirConditionerExtraWakeUpTimeView({
  applianceId,
  extraDescription,
  isExtraActive,
  extraTime,
  onTimeChanged,
}: WakeUpTimeViewProps) {
  // The props only seed this state at mount. If they change later while the view stays mounted,
  // the switch and the time don't follow.
  const [isOn, setIsOn] = useState(isExtraActive);
  const [time, setTime] = useState(extraTime);
  const [isPicking, setIsPicking] = useState(false);
  // The effect event calls the newest callback without being a dependency. A new function from the
  // parent on a render therefore causes no further report.
  const report = useEffectEvent(onTimeChanged);
  // Switch and time are kept apart, so the time survives switching off: "22:00" is reported as
  // "off", and again as "22:00" once the switch is back on. The report on mount lets the user save
  // without touching anything.
  useEffect(() => report(isOn ? time : "off"), [isOn, time]);

  // The state stays in its UTC text form. This derived value feeds both the label and the picker,
  // and a picked time is turned back into UTC text before it is stored.
  const date = utcTimeOfDay(time);
  return (
    <OptionSheetBody icon={IconName.ControlSleepMode} title={i18n.t("Sleep Mode")}>
      <CellGroup>
        <OneLineCell
          label={i18n.t("ON / OFF")}
          rightElement={<Switch aria-label={i18n.t("Sleep Mode")} onValueChange={setIsOn} value={isOn} />}
        />
        <OneLineWithRightValueTextTouchableCell
          applianceId={applianceId}
          isRightValueEdited={isPicking}
          itemId={GAScreenItemID.AirConditionerExtraWakeUp_NewSleepTime_Drum}
          label={i18n.t("Time")}
          onRightValuePress={() => setIsPicking(!isPicking)}
          rightValue={localHhMmString(date)}
        />
        {isPicking && (
          <TimePicker
            applianceId={applianceId}
            hourItemId={GAScreenItemID.AirConditionerExtraWakeUp_TimeHour_Drum}
            initialDate={date}
            minuteItemId={GAScreenItemID.AirConditionerExtraWakeUp_TimeMinute_Drum}
            onChange={(picked) => setTime(convertMomentToUTCHhMmString(picked))}
          />
        )}
      </CellGroup>
      <Description text={extraDescription} />
    </OptionSheetBody>
  );
}
