import { Switch, type SwitchProps } from "react-native";

/** React Native's switch knows only the older name of this prop. */
export const PlatformSwitch = ({ "aria-label": label, ...props }: SwitchProps) => (
  <Switch accessibilityLabel={label} {...props} />
);
