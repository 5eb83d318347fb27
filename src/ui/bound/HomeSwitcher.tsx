import { HomeIconButton } from "@/ui/bound/headerButtons";

import { type HomeSwitchOptions, useHomeSwitch } from "./useHomeSwitch";

interface HomeSwitcherProps extends HomeSwitchOptions {
  color?: string;
}

/** The tabs show this as their left header button. An account with one home has nothing to switch. */
export function HomeSwitcher({ color, ...options }: HomeSwitcherProps) {
  const { hasChoice, homeSwitcherPressed } = useHomeSwitch(options);
  return hasChoice ? <HomeIconButton color={color} onPress={homeSwitcherPressed} /> : null;
}
