import { StyleSheet, View } from "react-native";

import type { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons/Icon";
import { useTheme } from "@/ui/theme";

import { Caption1Text } from "./texts";

interface Props {
  title: string;
  iconName?: IconName;
}

export function CellTitleWithRightIcon({ title, iconName }: Props) {
  const color = useTheme().themeColors.elements.primary.highEmphasis;
  return (
    <View style={styles.row}>
      <Caption1Text style={styles.title}>{title}</Caption1Text>
      {iconName && <Icon name={iconName} size={18} color={color} style={styles.icon} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", marginTop: 16 },
  title: { flex: 1, marginLeft: 16 },
  icon: { marginRight: 16 },
});
