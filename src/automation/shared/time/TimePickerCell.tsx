import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { localHhMmString } from "@/model/automationTrigger";
import { CellSeparator, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";
import { TimePicker } from "@/ui/pickers";

interface TimePickerCellProps {
  label: string;
  /** Only the first value is read; later changes of this prop are ignored. */
  initialValue: Date;
  updateValue: (time: Date) => void;
}

/** A local time of day, with drums that open under it. */
export function TimePickerCell({ label, initialValue, updateValue }: TimePickerCellProps) {
  const [time, setTime] = useState(initialValue);
  const [isOpen, setIsOpen] = useState(false);
  const pick = (picked: Date) => {
    setTime(picked);
    updateValue(picked);
  };
  return (
    <View>
      <OneLineWithRightValueTextTouchableCell
        isRightValueEdited={isOpen}
        itemId={GAScreenItemID.AutomationTimePicker_Cell}
        label={label}
        onRightValuePress={() => setIsOpen(!isOpen)}
        rightValue={localHhMmString(time)}
      />
      {isOpen && (
        <>
          <CellSeparator />
          <TimePicker
            hourItemId={GAScreenItemID.AutomationTimePicker_Hour_Drum}
            initialDate={time}
            minuteItemId={GAScreenItemID.AutomationTimePicker_Minute_Drum}
            onChange={pick}
          />
        </>
      )}
    </View>
  );
}
