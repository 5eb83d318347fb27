import type { GestureResponderEvent } from "react-native";

import { type ReportedIds, Touchable, type TouchableProps, useReportedPress } from "@/ui/press";
import { type Palette, useTheme } from "@/ui/theme";

import { OneLineCell, type OneLineCellProps, TwoLineCell, type TwoLineCellProps } from "./LineCells";

export interface TouchableCellProps
  extends ReportedIds, Omit<TouchableProps, "onPress" | "pressedOpacity" | "underlayColor"> {
  onPress?: (event: GestureResponderEvent) => void;
  themeColors?: Palette;
}

export function TouchableCell({ onPress, itemId, applianceId, themeColors, ...props }: TouchableCellProps) {
  const shown = useTheme().themeColors;
  const press = useReportedPress({ contentType: "clickable", onPress, itemId, applianceId });
  return <Touchable {...props} onPress={press} underlayColor={(themeColors ?? shown).surface.pressed} />;
}

interface TouchProps extends ReportedIds, Pick<TouchableCellProps, "onPress" | "testID"> {
  /** The row can neither be pressed nor highlighted but keeps its colours, as the current choice of a list does. */
  isHighlightAndPressDisabled?: boolean;
}

type Touched<Cell> = Cell & TouchProps;

/** Splits a touchable line cell's props into those of the touchable around it and those of the cell. */
function splitProps<Cell extends { isDisabled?: boolean }>(props: Touched<Cell>) {
  const { onPress, testID, itemId, applianceId, isHighlightAndPressDisabled, ...cell } = props;
  const disabled = props.isDisabled || isHighlightAndPressDisabled;
  return { touch: { onPress, testID, itemId, applianceId, disabled }, cell };
}

export type OneLineTouchableCellProps = Touched<OneLineCellProps> & { themeColors?: Palette };
export type TwoLineTouchableCellProps = Touched<TwoLineCellProps>;

export function OneLineTouchableCell({ themeColors, ...props }: OneLineTouchableCellProps) {
  const { touch, cell } = splitProps<OneLineCellProps>(props);
  return (
    <TouchableCell {...touch} themeColors={themeColors}>
      <OneLineCell {...cell} />
    </TouchableCell>
  );
}

export function TwoLineTouchableCell(props: TwoLineTouchableCellProps) {
  const { touch, cell } = splitProps<TwoLineCellProps>(props);
  return (
    <TouchableCell {...touch}>
      <TwoLineCell {...cell} />
    </TouchableCell>
  );
}
