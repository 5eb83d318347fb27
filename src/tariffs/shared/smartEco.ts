import { useIsFocused } from "@react-navigation/native";
import { TransitionPresets } from "@react-navigation/stack";
import { useEffect, useRef } from "react";

import type { SmartEcoMode } from "@/model/appliance";
import { useScreenNavigation } from "@/navigation/go";
import { screenOf } from "@/navigation/screens";
import { clock } from "@/platform/clock";
import { useAppSelector } from "@/store/hooks";
import { useLatest } from "@/ui/hooks/useLatest";
import type { Rows } from "@/ui/stack";

const tutorial = {
  header: "sand",
  left: "close",
  options: { ...TransitionPresets.ModalSlideFromBottomIOS, animation: "slide_from_bottom" },
} as const;

/** For the stack of an air conditioner's control screen. */
export const airConSmartEcoRows = {
  ControlACSetting: { screen: screenOf("ControlACSetting"), title: ({ appliance }) => appliance.nickname },
  ControlACSettingStep: { screen: screenOf("ControlACSettingStep"), ...tutorial },
} satisfies Rows;

/** For the stack of a storage battery's control screen. */
export const batterySmartEcoRows = {
  ControlBatterySetting: {
    screen: screenOf("ControlBatterySetting"),
    title: ({ appliance }) => appliance.nickname,
  },
  ControlBatterySettingStep: { screen: screenOf("ControlBatterySettingStep"), ...tutorial },
} satisfies Rows;

/** By the control screen that opens it: a tutorial's route, and the mark that says it has been seen. */
export const TUTORIALS = {
  ControlAC: { route: "ControlACSettingStep", mark: "smartEcoModeACStepScreen" },
  ControlBattery: { route: "ControlBatterySettingStep", mark: "smartEcoModeBatteryStepScreen" },
} as const;

/** Opens the tutorial of the smart eco mode until it has been seen, but never over another screen or a second time. */
export function useSmartEcoTutorial(
  previousScreen: keyof typeof TUTORIALS,
  smartEcoMode: Partial<SmartEcoMode> | undefined,
): void {
  const { route, mark } = TUTORIALS[previousScreen];
  const navigation = useScreenNavigation();
  const isSeen = useAppSelector(({ account }) => account.itemViewed?.[mark]);
  const isDue = useIsFocused() && Boolean(smartEcoMode?.show_detail_screen) && !isSeen;
  const wasOpened = useRef(false);
  const open = useLatest(() => {
    if (!wasOpened.current) navigation.navigate(route, { smartEcoMode, previousScreen });
    wasOpened.current = true;
  });
  // A stack whose code has just arrived sets its first state after this effect, and would undo the navigation.
  useEffect(() => (isDue ? clock.after(0, open) : undefined), [isDue, open]);
}
