export { DrumCell } from "./DrumCell";
export { OneLineTimeTouchableCell } from "./OneLineTimeTouchableCell";
export {
  AndroidPicker,
  HEIGHT,
  IOSPicker,
  type PickerItem,
  SinglePicker,
  type SinglePickerProps,
} from "./SinglePicker";
export { TimePicker, TimePickerAndroidView, TimePickerIOS, type TimePickerProps } from "./TimePicker";
export { TimePickerView } from "./TimePickerView";
export { TimeSelectCell } from "./TimeSelectCell";
export { range } from "./times";
export { byValue, toNumberItems, type ValueItem, ValuePicker } from "./ValuePicker";
