export { useIsDrumTurning } from "./drum/turning";
export { DrumCell } from "./DrumCell";
export { SinglePicker } from "./SinglePicker";
export { TimePicker } from "./TimePicker";
export { TimePickerView } from "./TimePickerView";
export { TimeSelectCell } from "./TimeSelectCell";
export { range } from "./times";
export { useJointChange } from "./useJointChange";
export { byValue, toNumberItems, ValuePicker } from "./ValuePicker";
