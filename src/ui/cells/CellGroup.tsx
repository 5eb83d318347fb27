import { Children, Fragment, isValidElement, type ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { CellSeparator, CellSeparatorWithBackground } from "./separators";
import { SectionTitle } from "./titles";

interface CellGroupProps {
  title?: string;
  /** The note appears in small print under the box. */
  note?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Groups cells in one rounded box with separators. Without any cell it renders nothing, not even its title.
 */
export function CellGroup({ title, note, style, children }: CellGroupProps) {
  const { themeCellStyle } = useTheme();
  const cells = Children.toArray(children);
  if (cells.length === 0) return null;
  return (
    <View style={style}>
      {title ? <SectionTitle label={title} /> : null}
      <View style={themeCellStyle.roundRect}>
        {cells.map((cell, index) => (
          <Fragment key={isValidElement(cell) ? cell.key : index}>
            {index > 0 && <CellSeparator />}
            {cell}
          </Fragment>
        ))}
      </View>
      {note ? (
        <Caption1Text style={{ marginTop: 8, marginHorizontal: 16 }} tone="secondary">
          {note}
        </Caption1Text>
      ) : null}
    </View>
  );
}

interface CellGroupRowProps {
  index: number;
  count: number;
  children: ReactNode;
}

/** Long lists that render their rows one by one use this in place of a whole group. */
export function CellGroupRow({ index, count, children }: CellGroupRowProps) {
  const { item, firstItem, lastItem } = useTheme().themeCellStyle;
  return (
    <View style={[item, index === 0 && firstItem, index === count - 1 && lastItem]}>
      {index > 0 && <CellSeparatorWithBackground />}
      {children}
    </View>
  );
}
