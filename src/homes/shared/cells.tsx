import { View } from "react-native";

import { UpdateBadgeWithValue } from "@/ui/buttons";
import { ChevronIcon, Icon, IconName } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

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
