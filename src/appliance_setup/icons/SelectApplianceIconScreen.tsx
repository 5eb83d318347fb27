/*
 * Shows the appliance icons as a grid of radio buttons and dispatches the picked one to the store,
 * where the checked one is read as well. The dispatch comes before the screen is left, so the
 * screen behind it finds the new icon. The number of columns follows the measured width of the
 * grid.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { ApplianceIconId } from "@/model/iconKeys";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { ApplianceIcons, ApplianceIconView, CheckIcon } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { Screen } from "@/ui/screen";
import { CommonColors, useTheme } from "@/ui/theme";

import { selectApplianceIcon } from "../state/actions";

/**
 * The order here is the order on the screen. The ids also serve as React keys, so each may appear
 * only once; the light projector stays out because it takes the projector's place when it is the
 * current icon.
 */
const OFFERED: ApplianceIconId[] = [
  "ico_ac_1",
  "ico_ac_0",
  "ico_tv",
  "ico_light",
  "ico_av",
  "ico_fan",
  "ico_robot",
  "ico_audio",
  "ico_curtain",
  "ico_air_purifier",
  "ico_projector",
  "ico_lock",
  "ico_bot",
  "ico_sesame_bot",
  "ico_ble_device",
  "ico_other",
  "ico_smartmeter",
  "ico_battery",
  "ico_solarpower",
  "ico_evcd",
  "ico_power_dist_board",
  "ico_electric_water_heater",
  "ico_ene_farm",
  "ico_instantaneous_water_heater",
];

/** The two projectors look the same, and a light projector must keep its own id. */
const offeredBeside = (current: string) =>
  OFFERED.map((id) => (id === "ico_projector" && current === "ico_light_projector" ? current : id));

/** Two icons are named "Button Pusher", which a screen reader could not tell apart. */
const labelOf = (id: ApplianceIconId) =>
  id === "ico_sesame_bot" ? "SESAME bot" : ApplianceIcons[id].displayName;

/**
 * A cell is 74 wide, so a column of this width leaves 22 between two cells, the same as the row
 * gap.
 */
const COLUMN_WIDTH = 96;

export function SelectApplianceIconScreen({ navigation }: ScreenProps<"SelectApplianceIcon">) {
  const dispatch = useAppDispatch();
  // If the current icon is not among the offered ones, no tile is checked.
  const current = useAppSelector(({ addAppliance }) => addAppliance.icon);
  const { card } = useTheme().themeColors.surface;
  // Three is a guess for the first render, until onLayout knows the width. A grid 390 wide gives
  // floor(390 / 96) = 4 columns. One narrower than 96 would give 0 and a division by zero in the
  // tile width, hence the minimum of 1.
  const [columns, setColumns] = useState(3);

  const pick = (id: ApplianceIconId) => {
    dispatch(selectApplianceIcon(id));
    leaveOnce(navigation);
  };

  // A tile's share is rounded down to a tenth of a percent. Three columns get 33.3% each, 99.9%
  // together, whereas rounding up would push the last tile of a row onto the next one.
  return (
    <Screen>
      <View
        onLayout={({ nativeEvent }) =>
          setColumns(Math.max(1, Math.floor(nativeEvent.layout.width / COLUMN_WIDTH)))
        }
        role="radiogroup"
        style={styles.grid}
      >
        {offeredBeside(current).map((id) => (
          <View key={id} style={{ width: `${Math.floor(1000 / columns) / 10}%`, alignItems: "center" }}>
            <Touchable
              aria-checked={id === current}
              aria-label={labelOf(id)}
              onPress={() => pick(id)}
              role="radio"
              style={[styles.cell, { backgroundColor: card.default }]}
              underlayColor={card.pressed}
            >
              <ApplianceIconView name={id} size={24} />
              {id === current && (
                <View style={styles.badge}>
                  <CheckIcon color={CommonColors.monochrome.white} size={12} />
                </View>
              )}
            </Touchable>
          </View>
        ))}
      </View>
    </Screen>
  );
}

/**
 * Without "as const" the values would widen to string, which the style types do not accept.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/**
 * The badge has an offset of -4, so it juts out over the upper right corner of its cell.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 22, marginTop: 24 },
  cell: { ...centred, width: 74, height: 74, borderRadius: 16 },
  badge: {
    ...centred,
    position: "absolute",
    top: -4,
    right: -4,
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: CommonColors.action,
  },
});
