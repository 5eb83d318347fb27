import type { SwitchProps } from "react-native";

import { phone } from "@/platform/phone";
import { colors, LightColors, useTheme } from "@/ui/theme";

import { PlatformSwitch } from "./PlatformSwitch";

const { green300, green500, green700 } = LightColors.brand.green;

/** A disabled switch that is on stays green, but stands out less than an enabled one. */
const DISABLED = { light: green300, dark: green700 };

const SwitchIOS = (props: SwitchProps) => (
  <PlatformSwitch trackColor={{ true: green500, false: "transparent" }} {...props} />
);

function SwitchAndroid(props: SwitchProps) {
  const disabledGreen = DISABLED[useTheme().currentTheme];
  return (
    <PlatformSwitch
      {...(props.disabled
        ? {
            trackColor: { true: disabledGreen, false: colors.silverTwo },
            thumbColor: props.value ? disabledGreen : colors.coolGreyTwo,
          }
        : {
            trackColor: { true: green500, false: colors.coolGreyTwo },
            thumbColor: props.value ? green500 : colors.silverTwo,
          })}
      {...props}
    />
  );
}

const bySystem: Record<string, typeof SwitchIOS | undefined> = { ios: SwitchIOS, android: SwitchAndroid };

export function Switch(props: SwitchProps) {
  const SystemSwitch = bySystem[phone.os];
  if (!SystemSwitch) throw new Error("not support platform");
  return <SystemSwitch {...props} />;
}
