import type { SwitchProps } from "react-native";

import { phone } from "@/platform/phone";
import { colors, LightColors } from "@/ui/theme";

import { PlatformSwitch } from "./PlatformSwitch";

const { green300, green500 } = LightColors.brand.green;

const SwitchIOS = (props: SwitchProps) => (
  <PlatformSwitch trackColor={{ true: green500, false: "transparent" }} {...props} />
);

const SwitchAndroid = (props: SwitchProps) => (
  <PlatformSwitch
    {...(props.disabled
      ? {
          trackColor: { true: green300, false: colors.silverTwo },
          thumbColor: props.value ? green300 : colors.coolGreyTwo,
        }
      : {
          trackColor: { true: green500, false: colors.coolGreyTwo },
          thumbColor: props.value ? green500 : colors.silverTwo,
        })}
    {...props}
  />
);

const bySystem: Record<string, typeof SwitchIOS | undefined> = { ios: SwitchIOS, android: SwitchAndroid };

export function Switch(props: SwitchProps) {
  const SystemSwitch = bySystem[phone.os];
  if (!SystemSwitch) throw new Error("not support platform");
  return <SystemSwitch {...props} />;
}
