import { useEffect } from "react";

import type { SmartEcoMode } from "@/model/appliance";
import { useScreenNavigation } from "@/navigation/go";
import { screenOf } from "@/navigation/screens";
import { useAppSelector } from "@/store/hooks";
import type { Rows } from "@/ui/stack";
import { sheet } from "@/ui/stack/sheet";

const tutorial = {
  header: "sand",
  left: "close",
  options: sheet,
} as const;

/** These rows join the stack of an air conditioner's control screen. */
export const airConSmartEcoRows = {
  ControlACSetting: { screen: screenOf("ControlACSetting"), title: ({ appliance }) => appliance.nickname },
  ControlACSettingStep: { screen: screenOf("ControlACSettingStep"), ...tutorial },
} satisfies Rows;

/** These rows join the stack of a storage battery's control screen. */
export const batterySmartEcoRows = {
  ControlBatterySetting: {
    screen: screenOf("ControlBatterySetting"),
    title: ({ appliance }) => appliance.nickname,
  },
  ControlBatterySettingStep: { screen: screenOf("ControlBatterySettingStep"), ...tutorial },
} satisfies Rows;

/** Each control screen has a tutorial's route and a mark that says the tutorial has been seen. */
export const TUTORIALS = {
  ControlAC: { route: "ControlACSettingStep", mark: "smartEcoModeACStepScreen" },
  ControlBattery: { route: "ControlBatterySettingStep", mark: "smartEcoModeBatteryStepScreen" },
} as const;

/**
 * Until the user has seen the tutorial, it opens with the screen and whenever the campaign's record changes,
 * but only while the screen is in front.
 */
export function useSmartEcoTutorial(
  previousScreen: keyof typeof TUTORIALS,
  smartEcoMode: Partial<SmartEcoMode> | undefined,
): void {
  const { route, mark } = TUTORIALS[previousScreen];
  const navigation = useScreenNavigation();
  const isSeen = useAppSelector(({ account }) => account.itemViewed?.[mark]);
  useEffect(() => {
    if (smartEcoMode?.show_detail_screen && !isSeen && navigation.isFocused())
      navigation.navigate(route, { smartEcoMode, previousScreen });
  }, [smartEcoMode, isSeen, navigation, route, previousScreen]);
}
