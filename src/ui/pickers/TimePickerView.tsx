import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { localHhMmString, utcTimeOfDay } from "@/model/automationTrigger";
import { CellSeparator, OneLineWithRightValueTextTouchableCell } from "@/ui/cells";

import { TimePicker } from "./TimePicker";

interface TimePickerViewProps {
  label?: string;
  /** The value is a stored UTC time, "HH:mm", or an instant. */
  dateTimePickerValue: string | Date;
  /** Receives local time; turning it back into what is stored is the caller's. */
  setDateTimePickerValue: (date: Date) => void;
}

/** A cell that shows a time and opens the picker under itself. */
export function TimePickerView({ label, dateTimePickerValue, setDateTimePickerValue }: TimePickerViewProps) {
  const [isRightValueEdited, setIsRightValueEdited] = useState(false);
  const date =
    typeof dateTimePickerValue === "string" ? utcTimeOfDay(dateTimePickerValue) : dateTimePickerValue;
  return (
    <View>
      <OneLineWithRightValueTextTouchableCell
        isRightValueEdited={isRightValueEdited}
        itemId={GAScreenItemID.TimePicker_TimeStart_Cell}
        label={label}
        onRightValuePress={() => setIsRightValueEdited(!isRightValueEdited)}
        rightValue={localHhMmString(date)}
      />
      {isRightValueEdited && (
        <>
          <CellSeparator />
          <TimePicker
            hourItemId={GAScreenItemID.TimeStart_Hour_Drum}
            initialDate={date}
            minuteItemId={GAScreenItemID.TimeStart_Minute_Drum}
            onChange={setDateTimePickerValue}
          />
        </>
      )}
    </View>
  );
}
