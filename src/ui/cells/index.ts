export { CellGroup, CellGroupRow } from "./CellGroup";
export { ChoiceCell } from "./ChoiceCell";
export { CheckedImage, RadioCheckedImage, RadioUncheckedImage, UncheckedImage } from "./checkImages";
export { EmptyView } from "./EmptyView";
export { FieldCell } from "./FieldCell";
export { OneLineCell, ThreeLineCell, TwoLineCell } from "./LineCells";
export { CellSeparator, CellSeparatorWithBackground } from "./separators";
export { CellTitle, SectionTitle } from "./titles";
export {
  OneLineTouchableCell,
  type OneLineTouchableCellProps,
  TouchableCell,
  type TouchableCellProps,
  TwoLineTouchableCell,
  type TwoLineTouchableCellProps,
} from "./TouchableCell";
export {
  OneLineWithRightTextCell,
  OneLineWithRightTextFieldCell,
  OneLineWithRightValueTextTouchableCell,
} from "./valueCells";
export { SwitchCell } from "./SwitchCell";
