export { SelectDayOfWeekView } from "./SelectDayOfWeekView";
export { TimePickerCell } from "./TimePickerCell";
