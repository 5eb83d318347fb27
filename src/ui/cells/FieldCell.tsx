import type { ReactNode } from "react";
import { StyleSheet, type TextInputProps, View } from "react-native";

import { TextField2 } from "@/ui/fields/TextField2";
import { BodyText } from "@/ui/text";
import { ONE_LINE_CELL_HEIGHT } from "@/ui/theme";

interface FieldCellProps extends TextInputProps {
  value: string;
  onChangeText: (text: string) => void;
  /** The label stands on the left, and the text on the right. A field without a label needs an `aria-label`. */
  label?: string;
  leftElement?: ReactNode;
}

/** This text field is a cell of a `CellGroup`. Its text has no greatest length unless one is given. */
export const FieldCell = ({ label, leftElement, value, onChangeText, ...props }: FieldCellProps) => (
  <View style={styles.cell}>
    {leftElement}
    {label ? <BodyText>{label}</BodyText> : null}
    <TextField2
      onChangeText={onChangeText}
      style={[styles.field, label ? { textAlign: "right" } : undefined]}
      textInputProps={{ "aria-label": label, returnKeyType: "done", ...props }}
      value={value}
    />
  </View>
);

const styles = StyleSheet.create({
  cell: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16 },
  field: { minWidth: 0, height: ONE_LINE_CELL_HEIGHT },
});
