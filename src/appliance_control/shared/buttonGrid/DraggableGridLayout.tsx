import { StyleSheet, View } from "react-native";

import type { LayoutButton } from "@/model/appliance";
import { TouchableButton } from "@/ui/buttons";
import { SignalIconView } from "@/ui/icons/signals";
import { Caption2Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface DraggableGridLayoutProps {
  buttons: LayoutButton[];
  onPressButton: (button: LayoutButton) => void;
}

/** The buttons of a Bluetooth device that the user has defined by macros. */
export const DraggableGridLayout = ({ buttons, onPressButton }: DraggableGridLayoutProps) => (
  <View style={styles.grid}>
    {buttons.map((button) => (
      <DraggableGridLayoutItem button={button} key={button.uuid} onPress={() => onPressButton(button)} />
    ))}
  </View>
);

function DraggableGridLayoutItem({ button, onPress }: { button: LayoutButton; onPress: () => void }) {
  const { elements, surface } = useTheme().themeColors;
  return (
    <TouchableButton aria-label={button.text || button.label} onPress={onPress} style={styles.cell}>
      <View style={[styles.circle, { backgroundColor: surface.card.default }]}>
        <SignalIconView name={button.image} />
      </View>
      <Caption2Text numberOfLines={1} style={[styles.label, { color: elements.primary.mediumEmphasis }]}>
        {button.label}
      </Caption2Text>
    </TouchableButton>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "center" },
  cell: { alignItems: "center", marginHorizontal: 10, marginBottom: 24 },
  circle: { width: 64, height: 64, borderRadius: 32, alignItems: "center", justifyContent: "center" },
  label: { height: 15, marginTop: 5, fontSize: 12, lineHeight: 15, letterSpacing: 0 },
});
