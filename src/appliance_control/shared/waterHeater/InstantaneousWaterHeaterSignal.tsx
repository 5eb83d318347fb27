import { type StyleProp, View, type ViewStyle } from "react-native";

import type { JsonObject } from "@/model/json";
import { CommonColors, useTheme } from "@/ui/theme";

import { StatusHelper } from "./StatusHelper";

/** The colour is orange while water is heated for the bath, and green while the bath is kept warm. */
export const ACTIVITY_COLORS = {
  shutdown: undefined,
  off: undefined,
  reheating: CommonColors.orange.orange300,
  running_hot_water: CommonColors.orange.orange300,
  keeping_temperature: CommonColors.green.green300,
};

interface Props {
  /** The state holds the heater's ECHONET Lite properties. */
  state: JsonObject;
  style?: StyleProp<ViewStyle>;
}

/** The dot's colour tells what a gas water heater is doing. It is faint while the heater rests. */
export function InstantaneousWaterHeaterSignal({ state, style }: Props) {
  const { primary } = useTheme().themeColors.elements;
  const color = ACTIVITY_COLORS[StatusHelper.getActivity(state)];
  return (
    <View
      style={[
        { width: 8, height: 8, borderRadius: 4, backgroundColor: color ?? primary.disabled },
        !color && { opacity: 0.38 },
        style,
      ]}
    />
  );
}
