/*
 * Draws a link as a small icon followed by a label, and leaves the opening of the target to
 * onPress.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { TouchableText } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { CalloutText } from "@/ui/text";

export interface OutsideLinkProps {
  label: string;
  /**
   * The icon and the label share this colour.
   */
  color: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** This subdued link leads out of the application. */
export const OutsideLink = ({ label, color, onPress, style }: OutsideLinkProps) => (
  <TouchableText hitSlop={12} onPress={onPress} role="link" style={[styles.link, style]}>
    <View style={styles.row}>
      <Icon color={color} name={IconName.OpenInNew} size={16} />
      <CalloutText style={{ color }}>{label}</CalloutText>
    </View>
  </TouchableText>
);

/**
 * The row is only 20 high, and the hitSlop of 12 above and below brings the touch area to 44.
 */
const styles = StyleSheet.create({
  link: { height: 20, alignSelf: "center", justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
});
