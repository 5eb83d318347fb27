import { type StyleProp, View, type ViewStyle } from "react-native";

import type { JsonValue } from "@/model/json";
import { CommonColors, useTheme } from "@/ui/theme";

interface Props {
  /** The heater's ECHONET Lite properties. */
  state: Record<string, JsonValue>;
  style?: StyleProp<ViewStyle>;
}

const POWERED_ON = 48;
const { orange, green } = CommonColors;

function colorOf(state: Props["state"]): string | undefined {
  if (state.operation_status !== POWERED_ON) return undefined;
  if (state.target_bath_additional_boilup_operation === "reheating") return orange.orange300;
  if (state.bath_operation_status === "running_hot_water") return orange.orange300;
  return state.bath_operation_status === "keeping_temperature" ? green.green300 : undefined;
}

/** Orange while water is heated for the bath, green while the bath is kept warm, else faint. */
export function InstantaneousWaterHeaterSignal({ state, style }: Props) {
  const { primary } = useTheme().themeColors.elements;
  const color = colorOf(state);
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
