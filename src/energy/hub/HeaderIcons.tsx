/*
 * Draws a row of round buttons that switch the energy graph between its views. The mode and the
 * enabled equipment in the store decide which views are offered, and the store's visible view
 * decides which button is highlighted. A press only dispatches the new view, so the highlight
 * moves once the store has changed.
 */
import { StyleSheet, View } from "react-native";

import { i18n, type TextKey } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { EnergyGraphVisible } from "@/store/rootState";
import { TouchableButton } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { useTheme } from "@/ui/theme";

import { CHART_COLOR, getBatteryOrEVCDIcon } from "../charts/constants";
import { energyGraphUIChangeVisible } from "../state/graph/actions";
import { availableViews } from "../state/graph/views";

/**
 * The buttons' diameter. The corner radius and the icon are half of it, and the row's width is
 * worked out from it.
 */
const SIZE = 48;

/** Each view has a round button, and all but the active one are grey. */
export function HeaderIcons() {
  const dispatch = useAppDispatch();
  const { elements, brand } = useTheme().themeColors;
  const mode = useAppSelector((state) => state.energyGraphUI.mode);
  const enables = useAppSelector((state) => state.energyGraphUI.enables);
  const visible = useAppSelector((state) => state.energyGraphUI.visible);
  const views = availableViews(mode, enables);
  // A single view leaves nothing to switch to. This return has to stay below the hooks, because
  // React needs them to run in the same order on each render.
  if (views.length < 2) return null;

  // The Record type makes the compiler ask for an entry here when a view is added. The table is
  // built while rendering, since its colours come from the theme and one icon depends on the
  // equipment.
  const looks: Record<EnergyGraphVisible, [TextKey, IconName, color: string]> = {
    Summary: ["Show Summary graph", IconName.Summary, elements.primary.highEmphasis],
    Home: ["Show Home graph", IconName.ControlHome, CHART_COLOR.Home],
    SolarOrFuelCell: ["Show Solar graph", IconName.ControlSolar, CHART_COLOR.SolarOrFuelCell],
    batteryOrEVCD: ["Show EV/Battery graph", getBatteryOrEVCDIcon(enables), CHART_COLOR.BatteryOrEVCD],
    Grid: ["Show Grid graph", IconName.ControlGrid, CHART_COLOR.Grid],
  };
  // The row is capped at the buttons plus gaps of 16: three views give 3 * 64 - 16 = 176. In a
  // narrower parent the gaps shrink instead of the row overflowing.
  return (
    <View style={[styles.row, { maxWidth: views.length * (SIZE + 16) - 16 }]}>
      {views.map((view) => {
        const [label, iconName, activeColor] = looks[view];
        const isActive = view === visible;
        const color = isActive ? activeColor : brand.grey.grey500;
        return (
          <TouchableButton
            key={view}
            aria-label={i18n.t(label)}
            aria-pressed={isActive}
            onPress={() => dispatch(energyGraphUIChangeVisible(view))}
            style={[styles.icon, { borderColor: color, borderWidth: isActive ? 2 : 1 }]}
          >
            <Icon name={iconName} size={SIZE / 2} color={color} />
          </TouchableButton>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: "100%",
    alignSelf: "center",
    flexDirection: "row",
    justifyContent: "space-between",
    marginBottom: 20,
  },
  icon: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, alignItems: "center", justifyContent: "center" },
});
