export { CellGroup, CellGroupRow } from "./CellGroup";
export { ChoiceCell } from "./ChoiceCell";
export { CheckedImage, RadioCheckedImage, RadioUncheckedImage, UncheckedImage } from "./checkImages";
export { EmptyView } from "./EmptyView";
export {
  OneLineCell,
  type OneLineCellProps,
  ThreeLineCell,
  type ThreeLineCellProps,
  TwoLineCell,
  type TwoLineCellProps,
} from "./LineCells";
export { CellSeparator, CellSeparatorWithBackground } from "./separators";
export { CellTitle, SectionTitle } from "./titles";
export {
  OneLineTouchableCell,
  type OneLineTouchableCellProps,
  ThreeLineTouchableCell,
  type ThreeLineTouchableCellProps,
  TouchableCell,
  type TouchableCellProps,
  TwoLineTouchableCell,
  type TwoLineTouchableCellProps,
  TwoOrThreeLineTouchableCell,
} from "./TouchableCell";
export {
  OneLineWithRightTextCell,
  OneLineWithRightTextFieldCell,
  OneLineWithRightValueTextTouchableCell,
} from "./valueCells";
export { SwitchCell } from "./SwitchCell";
