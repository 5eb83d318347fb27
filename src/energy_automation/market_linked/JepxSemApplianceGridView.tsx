import { Image, ScrollView, StyleSheet, View } from "react-native";

import type { ApplianceAirCon } from "@/model/appliance";
import { TouchableButton } from "@/ui/buttons";
import { cardStyles } from "@/ui/cards/cardStyles";
import { RadioCheckedImage, RadioUncheckedImage } from "@/ui/cells";
import { ApplianceIconView } from "@/ui/icons";
import { useApplianceGrid } from "@/ui/layout";
import { DescriptionText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface GridProps {
  appliances: ApplianceAirCon[];
  /** This is the appliance of the action that is being edited. */
  applianceId: string | undefined;
  /** These are the air conditioners of all actions. One that another action uses can't be chosen. */
  usedIds: (string | undefined)[];
  onSelectAppliance: (id: string) => void;
}

export function JepxSemApplianceGridView({ appliances, applianceId, usedIds, onSelectAppliance }: GridProps) {
  const { currentTheme, themeColors } = useTheme();
  const { width, height, onLayout } = useApplianceGrid({ useModal: true });
  const cards = cardStyles(themeColors);
  // A small phone's tile has no room for the radio button beside the name, so it moves beside the icon.
  const isNarrow = width < 104;
  return (
    <ScrollView contentContainerStyle={styles.grid} onLayout={onLayout} style={{ marginHorizontal: 12 }}>
      {width > 0 &&
        appliances.map(({ id, nickname, image }) => {
          const isUsed = usedIds.includes(id);
          const isTaken = isUsed && id !== applianceId;
          const radio = (
            <Image
              source={(isUsed ? RadioCheckedImage : RadioUncheckedImage)[currentTheme]}
              style={{ width: 20, height: 20, opacity: isTaken ? 0.2 : 1 }}
            />
          );
          return (
            <TouchableButton
              aria-checked={isUsed}
              disabled={isTaken}
              key={id}
              onPress={() => onSelectAppliance(id)}
              role="radio"
              style={[
                isTaken ? cards.itemBackgroundNonOperative : cards.itemBackground,
                styles.tile,
                { width: Math.floor(width), height },
              ]}
            >
              <View style={{ flexDirection: "row", gap: 4 }}>
                <DescriptionText numberOfLines={2} style={{ flex: 1 }}>
                  {nickname}
                </DescriptionText>
                {!isNarrow && radio}
              </View>
              <View style={styles.foot}>
                <ApplianceIconView name={image} size={24} />
                {isNarrow && radio}
              </View>
            </TouchableButton>
          );
        })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
  tile: { margin: 4, padding: 12, justifyContent: "space-between" },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
