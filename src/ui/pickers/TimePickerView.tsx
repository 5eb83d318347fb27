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
  /** This receives local time, and the caller converts it back into the stored form. */
  setDateTimePickerValue: (date: Date) => void;
  itemIds?: { cell: string; hour: string; minute: string };
}

const START_IDS = {
  cell: GAScreenItemID.TimePicker_TimeStart_Cell,
  hour: GAScreenItemID.TimeStart_Hour_Drum,
  minute: GAScreenItemID.TimeStart_Minute_Drum,
};

/** The cell shows a time and opens the picker underneath. */
export function TimePickerView({
  label,
  dateTimePickerValue,
  setDateTimePickerValue,
  itemIds = START_IDS,
}: TimePickerViewProps) {
  const [isRightValueEdited, setIsRightValueEdited] = useState(false);
  const date =
    typeof dateTimePickerValue === "string" ? utcTimeOfDay(dateTimePickerValue) : dateTimePickerValue;
  return (
    <View>
      <OneLineWithRightValueTextTouchableCell
        isRightValueEdited={isRightValueEdited}
        itemId={itemIds.cell}
        label={label}
        onRightValuePress={() => setIsRightValueEdited(!isRightValueEdited)}
        rightValue={localHhMmString(date)}
      />
      {isRightValueEdited && (
        <>
          <CellSeparator />
          <TimePicker
            hourItemId={itemIds.hour}
            initialDate={date}
            minuteItemId={itemIds.minute}
            onChange={setDateTimePickerValue}
          />
        </>
      )}
    </View>
  );
}
