import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { TimePickerView } from "@/ui/pickers";

const ITEM_IDS = {
  cell: GAScreenItemID.AutomationTimePicker_Cell,
  hour: GAScreenItemID.AutomationTimePicker_Hour_Drum,
  minute: GAScreenItemID.AutomationTimePicker_Minute_Drum,
};

interface TimePickerCellProps {
  label: string;
  /** Only the first value is read; later changes of this prop are ignored. */
  initialValue: Date;
  updateValue: (time: Date) => void;
}

/** The cell shows a local time of day, and a press opens the pickers under it. */
export function TimePickerCell({ label, initialValue, updateValue }: TimePickerCellProps) {
  const [time, setTime] = useState(initialValue);
  const pick = (picked: Date) => {
    setTime(picked);
    updateValue(picked);
  };
  return (
    <TimePickerView
      dateTimePickerValue={time}
      itemIds={ITEM_IDS}
      label={label}
      setDateTimePickerValue={pick}
    />
  );
}
