import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";

import { CalloutText, Caption2BoldText, Caption2Text, Caption3Text } from "@/ui/text";

interface Props {
  value: string;
  unit: string;
  label?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const useMini = (): boolean => useWindowDimensions().width < 375;

export function UnitValueWithLabel({ value, unit, label, disabled, style }: Props) {
  const Label = useMini() ? Caption3Text : Caption2Text;
  return (
    <View style={[styles.column, style]}>
      {label && (
        <Label tone={disabled ? "disabled" : "secondary"} style={styles.label}>
          {label}
        </Label>
      )}
      <CalloutText tone={disabled ? "disabled" : "primary"} numberOfLines={1}>
        {value}
        <Caption2BoldText>{unit}</Caption2BoldText>
      </CalloutText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", marginLeft: 8 },
  label: { marginBottom: 3 },
});
