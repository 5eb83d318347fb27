/*
 * Lays appliances out as a wrapping grid of pressable tiles, each with a name, an icon and
 * optionally a check box. The grid first renders empty, reports its layout to `useApplianceGrid`,
 * and draws the tiles once that hook gives a width above zero. Which tiles are checked is the
 * parent's state: a press only calls `onPress`, and the parent must render again with a new answer
 * from `isChecked`.
 */
import { Image, StyleSheet, View } from "react-native";

import type { ApplianceBase } from "@/model/appliance";
import { cardStyles } from "@/ui/cards/cardStyles";
import { CheckedImage, UncheckedImage } from "@/ui/cells";
import { ApplianceIconView } from "@/ui/icons";
import { useApplianceGrid } from "@/ui/layout";
import { Touchable } from "@/ui/press";
import { Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

/** A tile below this width gives some of its padding to the name. */
const NARROW = 100;

interface ApplianceTilesProps<Appliance> {
  /**
   * The ids have to be unique, since they are the tiles' keys.
   */
  appliances: Appliance[];
  /** When this is given, each tile has a check box. */
  isChecked?: (appliance: Appliance) => boolean;
  onPress: (appliance: Appliance) => void;
}

/** The user chooses among appliances on tiles like those of the Control tab. */
export function ApplianceTiles<Appliance extends ApplianceBase>({
  appliances,
  isChecked,
  onPress,
}: ApplianceTilesProps<Appliance>) {
  const { themeColors, currentTheme } = useTheme();
  // The width is rounded down before use, so that fractions cannot add up and push a row's last
  // tile onto the next line. A width of 96.5 gives a tile of 96, whose side padding drops from 12
  // to 8, which leaves the content 80 instead of 72.
  const { width, height, onLayout } = useApplianceGrid({ useModal: true });
  return (
    <View onLayout={onLayout} style={styles.grid}>
      {width > 0 &&
        appliances.map((appliance) => (
          <Touchable
            {...(isChecked && { role: "checkbox", "aria-checked": isChecked(appliance) })}
            aria-label={appliance.nickname}
            key={appliance.id}
            onPress={() => onPress(appliance)}
            style={[
              cardStyles(themeColors).itemBackground,
              styles.tile,
              { width: Math.floor(width), height },
              width < NARROW && { paddingHorizontal: 8 },
            ]}
            underlayColor={themeColors.surface.card.pressed}
          >
            <View style={styles.top}>
              <Caption1Text numberOfLines={2} style={{ flex: 1 }}>
                {appliance.nickname}
              </Caption1Text>
              {isChecked && (
                <Image
                  source={(isChecked(appliance) ? CheckedImage : UncheckedImage)[currentTheme]}
                  style={styles.box}
                />
              )}
            </View>
            <ApplianceIconView name={appliance.image} size={24} />
          </Touchable>
        ))}
    </View>
  );
}

/**
 * The grid's margin of -4 cancels the outer margin of the tiles at its edges, while neighbouring
 * tiles stay 8 apart.
 */
const styles = StyleSheet.create({
  // The grid is only measured once it has a height.
  grid: { flexDirection: "row", flexWrap: "wrap", minHeight: 1, marginHorizontal: -4 },
  tile: { margin: 4, padding: 12, justifyContent: "space-between" },
  top: { flexDirection: "row", gap: 2 },
  box: { width: 20, height: 20 },
});
