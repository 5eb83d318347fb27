/*
 * Provides the frame and the rows for sheets in which the user picks one option. The frame puts a
 * glyph and title before its children, and the list keeps its own check mark and reports each tap
 * to the caller. Both ask the same question about the window, so on a low screen the heading moves
 * beside the rows at the moment when the rows may split into two columns.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import type { IconName } from "@/model/iconNames";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { Icon } from "@/ui/icons";
import { column } from "@/ui/screen";
import { SheetScrollView } from "@/ui/sheets";
import { DescriptionBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** On a phone that lies on its side, the sheet has room for three rows. */
function useIsLow(): boolean {
  const { width, height } = useWindowDimensions();
  // Both conditions are needed: a wide but tall window, such as 1024 by 768, keeps the stacked
  // layout.
  return width > height && height < 480;
}

interface OptionSheetBodyProps {
  icon: IconName;
  title: string;
  children: ReactNode;
}

/** Every option sheet of an air conditioner shows its glyph and title before the rows. */
export function OptionSheetBody({ icon, title, children }: OptionSheetBodyProps) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  const isLow = useIsLow();
  return (
    <SheetScrollView contentContainerStyle={[column, isLow && styles.sideBySide]}>
      <View style={[styles.heading, isLow && { width: 112 }]}>
        <Icon color={highEmphasis} name={icon} size={48} />
        <DescriptionBoldText role="heading" style={styles.title}>
          {title}
        </DescriptionBoldText>
      </View>
      <View style={isLow && styles.fill}>{children}</View>
    </SheetScrollView>
  );
}

interface OptionListProps {
  /**
   * The value is what gets reported and compared, and it is also the React key, so it must be
   * unique within the list; the text is only shown.
   */
  options: { value: string; text: string }[];
  /** This option has the check mark at first. */
  selected: string;
  itemId: string;
  onPress: (value: string) => void;
}

/** A tap moves the check mark at once. */
export function OptionList({ options, selected, itemId, onPress }: OptionListProps) {
  // The prop sets only the initial state. A later change of it does not move the mark while the
  // list stays mounted.
  const [checked, setChecked] = useState(selected);
  // The hook stands first in the condition so that it runs on every render, whatever the number of
  // options.
  const isSplit = useIsLow() && options.length > 3;
  const choose = (value: string) => {
    // The mark moves without waiting for the caller, and a tap on the checked row is reported
    // again.
    setChecked(value);
    onPress(value);
  };
  const cells = options.map(({ value, text }) => (
    <ChoiceCell
      isSelected={value === checked}
      itemId={itemId}
      key={value}
      label={text}
      onPress={() => choose(value)}
    />
  ));
  if (!isSplit) return <CellGroup>{cells}</CellGroup>;
  // Rounding up gives the left column the extra row: 5 options split into 3 and 2.
  const half = Math.ceil(cells.length / 2);
  return (
    <View style={styles.sideBySide}>
      <CellGroup style={styles.fill}>{cells.slice(0, half)}</CellGroup>
      <CellGroup style={styles.fill}>{cells.slice(half)}</CellGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  sideBySide: { flexDirection: "row", gap: 16 },
  fill: { flex: 1 },
  heading: { alignItems: "center", marginBottom: 24 },
  title: { marginTop: 8, textAlign: "center" },
});
