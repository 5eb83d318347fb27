/*
 * Draws the small icons for an automation's triggers, filters and actions. Triggers take their
 * colour and glyph from one table, and the stay-at-home filters borrow the looks of two location
 * triggers from it. Actions show the picture of their scene or appliance, either bare or in an
 * outlined square. The filled and the outlined squares share one style, which keeps them the same
 * size.
 */
import { StyleSheet, View } from "react-native";

import type { AutomationAction } from "@/model/automationAction";
import type { AutomationTriggerType } from "@/model/automationTrigger";
import { ApplianceIconView, Icon, IconName, SceneIconView } from "@/ui/icons";
import { colors, CommonColors, useTheme } from "@/ui/theme";

/**
 * The colour fills the square; the glyph on it is white.
 */
type Look = [color: string, glyph: IconName];

/**
 * The four smart meter triggers share this look, so the icon alone does not tell them apart.
 */
const POWER: Look = [colors.sunflower, IconName.Energy];

/**
 * The record type demands an entry for every trigger type, so a new type does not compile until
 * its look is decided. An explicit `undefined` means that the type has no icon.
 */
const TRIGGER_LOOKS: Record<AutomationTriggerType, Look | undefined> = {
  location_enter: [colors.lightishGreen, IconName.Location],
  location_exit: [colors.lightishGreen, IconName.Location],
  location_enter_home: [colors.amber, IconName.ControlHome],
  location_exit_home: [colors.amber, IconName.HomeAway],
  datetime: [colors.shockingPink, IconName.Time],
  temperature_under: [colors.robinSEgg, IconName.TempLow],
  temperature_over: [colors.orangeish, IconName.TempHigh],
  humidity_under: [colors.silver, IconName.HumidityLow],
  humidity_over: [colors.azure, IconName.HumidityHigh],
  illumination_under: [colors.cornflower, IconName.Light],
  illumination_over: [colors.sunflower, IconName.Light],
  nonmovement: [colors.coolGrey, IconName.SensorOff],
  movement: [colors.coolGrey, IconName.SensorOn],
  smartmeter_instantaneous_energy_over: POWER,
  smartmeter_instantaneous_energy_under: POWER,
  smartmeter_instantaneous_sell_over: POWER,
  smartmeter_instantaneous_sell_under: POWER,
  heatstroke_alert: undefined,
};

/** Each trigger type has a coloured square. */
export function AutomationIconView({ name }: { name: AutomationTriggerType | undefined }) {
  // A missing name and a type without a look both end in null, so no empty square is drawn.
  const look = name && TRIGGER_LOOKS[name];
  if (!look) return null;
  return (
    <View style={[styles.square, { backgroundColor: look[0] }]}>
      <Icon color={colors.white} name={look[1]} size={20} />
    </View>
  );
}

/** The empty type means that there is no stay-at-home filter, so it has no icon. */
export const AutomationFilterIconView = ({ type }: { type: string }) =>
  type ? (
    <AutomationIconView
      name={type === "location_everyone_out" ? "location_exit_home" : "location_enter_home"}
    />
  ) : null;

/**
 * The picture's name is read from the copy inside the action, so the icon does not depend on the
 * appliance still being in the home.
 */
export const ActionTargetIcon = ({ action, size }: { action: AutomationAction; size: number }) =>
  action.type === "scene" ? (
    <SceneIconView name={action.action.scene.image} size={size} />
  ) : (
    <ApplianceIconView name={action.action.appliance.image} size={size} />
  );

/**
 * The border counts within the square's 32 points, so an icon of 20 keeps 5 points free inside it
 * on each side: (32 - 2 - 20) / 2.
 */
export function AutomationActionIcon({ action }: { action: AutomationAction }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <View style={[styles.square, { borderWidth: 1, borderColor: highEmphasis }]}>
      <ActionTargetIcon action={action} size={20} />
    </View>
  );
}

/** This icon stands for the actions that don't fit into the row. */
export const MoreActionsIcon = () => (
  <View style={[styles.square, { borderWidth: 1, borderColor: CommonColors.monochrome.grey500 }]}>
    <Icon color={CommonColors.monochrome.grey500} name={IconName.Option} size={18} />
  </View>
);

const styles = StyleSheet.create({
  square: { width: 32, height: 32, borderRadius: 8, alignItems: "center", justifyContent: "center" },
});
