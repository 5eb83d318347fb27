/*
 * Draws what lies over a map: a fixed circle in the middle and two zoom buttons in a corner. The
 * circle's diameter is the constant with which `geometry` converts between a radius and a region,
 * so the drawn circle matches the computed radius. The buttons know nothing of the zoom level; the
 * caller handles the presses and says which directions are possible.
 */
import { StyleSheet, View } from "react-native";

import { i18n } from "@/i18n";
import { Icon, IconName } from "@/ui/icons";
import { Touchable } from "@/ui/press";
import { colors, CommonColors, useTheme } from "@/ui/theme";

import { CIRCLE_SIZE } from "./geometry";

/** The circle stays over the middle of a map, which is panned beneath it. */
export const CenterCircle = () => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>
    <View style={styles.circle} />
  </View>
);

interface ZoomButtonsProps {
  onZoomInPressed: () => void;
  onZoomOutPressed: () => void;
  zoomInEnable: boolean;
  zoomOutEnable: boolean;
  /**
   * This blocks both buttons, whatever the two enable flags say.
   */
  disabled?: boolean;
}

/** The buttons lie over the upper right corner of a map. */
export function ZoomButtons(props: ZoomButtonsProps) {
  const { surface } = useTheme().themeColors;
  return (
    <View style={[styles.buttons, { backgroundColor: surface.card.default }]}>
      <ZoomButton
        disabled={props.disabled || !props.zoomInEnable}
        icon={IconName.ControlPlus}
        label={i18n.t("Zoom in")}
        onPress={props.onZoomInPressed}
        reach={{ marginTop: -12, paddingTop: 12 }}
      />
      <View style={{ height: 1, backgroundColor: CommonColors.divider }} />
      <ZoomButton
        disabled={props.disabled || !props.zoomOutEnable}
        icon={IconName.ControlMinus}
        label={i18n.t("Zoom out")}
        onPress={props.onZoomOutPressed}
        reach={{ marginBottom: -12, paddingBottom: 12 }}
      />
    </View>
  );
}

interface ZoomButtonProps {
  label: string;
  icon: IconName;
  disabled: boolean;
  onPress: () => void;
  /** This hit slop extends each button beyond the box, away from the other button. */
  reach: object;
}

/**
 * `props` holds `disabled` and `onPress`, which go on to the touchable; `disabled` also selects
 * the icon's colour.
 */
function ZoomButton({ label, icon, reach, ...props }: ZoomButtonProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <Touchable {...props} aria-label={label} pressedOpacity={0.4} style={[styles.button, reach]}>
      <Icon color={props.disabled ? primary.disabled : CommonColors.action} name={icon} size={16} />
    </Touchable>
  );
}

/**
 * The layer ignores touches so that the map beneath can still be panned. The box is 65 high: two
 * buttons of 32 and a divider of 1. Each button is really 44 by 44, and the margin of -12 in its
 * `reach` and those of -6 at its sides reduce the space it takes to 32 by 32. The matching padding
 * of 12 moves the icon back to the middle of the visible part. Change these numbers together.
 */
const styles = StyleSheet.create({
  layer: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.azure,
    backgroundColor: CommonColors.mapCircle,
  },
  buttons: { position: "absolute", top: 16, right: 16, width: 32, height: 65, borderRadius: 16 },
  button: { width: 44, height: 44, marginHorizontal: -6, alignItems: "center", justifyContent: "center" },
});
