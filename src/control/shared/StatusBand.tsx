import { StyleSheet, View } from "react-native";

import { useSaid } from "@/ui/hooks";
import { Caption1Text } from "@/ui/text";
import { CommonColors } from "@/ui/theme";

/** This thin band lies over the top of a control screen while an energy function is at work. */
export function StatusBand({ text, color }: { text: string; color: string }) {
  useSaid(text);
  return (
    <View role="status" style={[styles.band, { backgroundColor: color }]}>
      <Caption1Text numberOfLines={1} style={{ color: CommonColors.monochrome.white }}>
        {text}
      </Caption1Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: "absolute",
    top: 0,
    right: 0,
    left: 0,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
  },
});
