import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";

import { Actions } from "@/store/action";
import { type RootState, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { lazyView } from "@/ui/stack/lazyStack";

import { reviewAfterFirstAppliance } from "./reviewAfterFirstAppliance";

const loadReview = () => import("@/control/shared/review");
const AmazonReviewModal = lazyView(async () => (await loadReview()).AmazonReviewModal);

/** Asks for a review once, when the first set-up of a hub has brought the home its first appliance. */
export function ReviewRequest() {
  const store = useStore<RootState>();
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  const seen = useRef(controls);
  const [page, setPage] = useState<string>();
  const [visible, setVisible] = useState(false);

  useEffect(() => {
    const wasEmpty = seen.current.length === 0;
    seen.current = controls;
    const asked = wasEmpty && reviewAfterFirstAppliance(store.getState());
    if (!asked) return;
    store.dispatch(Actions.ActivityLogTryToDisplayReview());
    if (asked === "store") {
      void loadReview().then(({ showAppReviewRequestIfCan }) => showAppReviewRequestIfCan());
      return;
    }
    setPage(asked);
    setVisible(true);
  }, [controls, store]);

  if (!page) return null;
  return (
    <AmazonReviewModal
      link={page}
      onPressClose={() => setVisible(false)}
      visible={visible}
      when="setup_finished"
    />
  );
}
