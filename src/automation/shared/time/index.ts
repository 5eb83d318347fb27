export { SelectDayOfWeekView } from "./SelectDayOfWeekView";
export { TimePickerCell } from "./TimePickerCell";
export { selectDayOfWeekDescription } from "./weekdays";
