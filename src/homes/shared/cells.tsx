import { type TextInputProps, View } from "react-native";

import { UpdateBadgeWithValue } from "@/ui/buttons";
import { TextField2 } from "@/ui/fields";
import { ChevronIcon, Icon, IconName } from "@/ui/icons";
import { ONE_LINE_CELL_HEIGHT, useTheme } from "@/ui/theme";

/** The glyph has the colour of the text beside it. */
export function CellIcon({ name, size = 32 }: { name: IconName; size?: number }) {
  const { primary } = useTheme().themeColors.elements;
  return <Icon color={primary.highEmphasis} name={name} size={size} />;
}

/** The badge counts the firmware updates that wait behind a row. */
export const ChevronWithBadge = ({ count }: { count: number }) => (
  <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
    {count > 0 && <UpdateBadgeWithValue updateBadgeValue={String(count)} />}
    <ChevronIcon />
  </View>
);

interface NameCellProps extends TextInputProps {
  /** A screen reader calls the field by this label. */
  label: string;
  value: string;
  onChangeText: (name: string) => void;
}

const LONGEST_NAME = 20;

export const NameCell = ({ label, value, onChangeText, ...input }: NameCellProps) => (
  <View style={{ height: ONE_LINE_CELL_HEIGHT, paddingHorizontal: 16 }}>
    <TextField2
      maxLength={LONGEST_NAME}
      onChangeText={onChangeText}
      returnKeyType="done"
      textInputProps={{ "aria-label": label, ...input }}
      value={value}
    />
  </View>
);
