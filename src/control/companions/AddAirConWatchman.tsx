/*
 * Watches the number of air conditioners in the current home and opens the introduction when the
 * observation says it is pending. If the screen isn't focused then, the pending mark waits in the
 * ref until it is.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";

import { openIn } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { filterTargetAppliances, getAccountDashboard } from "@/store/selectors";

import { FIRST_OBSERVATION, observe } from "./observeAirCons";

/** After the home's first air conditioner has been added, the user is shown what automations can do with it. */
export function AddAirConWatchman() {
  const isFocused = useIsFocused();
  const homeId = useAppSelector(({ account }) => account.home?.id);
  const count = useAppSelector((state) =>
    state.account.home ? filterTargetAppliances(getAccountDashboard(state).controls, "AC").length : 0,
  );
  // A ref keeps the observation between effects without causing a render.
  const last = useRef(FIRST_OBSERVATION);

  useEffect(() => {
    last.current = observe(last.current, homeId, count);
    if (!last.current.isPending || !isFocused) return;
    // The mark is cleared before opening, or the return of focus would open the introduction
    // again.
    last.current = { ...last.current, isPending: false };
    openIn("RootIntroduceAirConAutomation", "IntroduceAirConAutomation");
  }, [homeId, count, isFocused]);
  return null;
}
