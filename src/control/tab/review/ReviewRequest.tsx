import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";

import { clock } from "@/platform/clock";
import { Actions } from "@/store/action";
import { type RootState, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { useTurn } from "@/ui/sheets/overlay/useTurn";
import { lazyView } from "@/ui/stack/lazyStack";

import { reviewAfterFirstAppliance } from "./reviewAfterFirstAppliance";

const loadReview = () => import("@/control/shared/review");
const AmazonReviewModal = lazyView(async () => (await loadReview()).AmazonReviewModal);

/** Whatever the tab opens by itself when it comes back to the front has covered it by then. */
const SETTLED_AFTER = 100;

/**
 * Asks for a review once, when the first set-up of a hub has brought the home its first appliance and the user is
 * back on the Control tab.
 */
export function ReviewRequest() {
  const store = useStore<RootState>();
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  const seen = useRef(controls);
  const [asked, setAsked] = useState<string>();
  const [isOpen, setIsOpen] = useState(false);
  const isTried = useAppSelector(({ activityLog }) => activityLog.triedToDisplayReview);
  const isFocused = useIsFocused();
  const isMyTurn = useTurn(asked !== undefined && !isTried && isFocused);

  useEffect(() => {
    const wasEmpty = seen.current.length === 0;
    seen.current = controls;
    const found = wasEmpty && reviewAfterFirstAppliance(store.getState());
    if (found) setAsked(found);
  }, [controls, store]);

  useEffect(() => {
    if (!isMyTurn) return;
    return clock.after(SETTLED_AFTER, () => {
      store.dispatch(Actions.ActivityLogTryToDisplayReview());
      void loadReview().then(({ showAppReviewRequestIfCan }) =>
        asked === "store" ? showAppReviewRequestIfCan() : setIsOpen(true),
      );
    });
  }, [asked, isMyTurn, store]);

  if (!asked || asked === "store") return null;
  return (
    <AmazonReviewModal
      link={asked}
      onPressClose={() => setIsOpen(false)}
      visible={isOpen}
      when="setup_finished"
    />
  );
}
