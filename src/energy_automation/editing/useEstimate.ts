import { useState } from "react";

import { showAPIAlert } from "@/store/actions/serverStatus";
import { useLoad, useRequest } from "@/ui/bound";
import { useLatest } from "@/ui/hooks";
import { useIsDrumTurning } from "@/ui/pickers";

interface EstimateOptions<Answer> {
  /** This text holds everything that the estimate depends on; when it changes, a new estimate is fetched. */
  settings: string;
  ask: () => Promise<Answer | undefined>;
  /** Changes wait for the answer that is on its way, instead of overtaking it. */
  oneAtATime?: boolean;
  /** After a failure no more estimates are fetched, and an editor without edits refreshes and closes. */
  isChanged: boolean;
  refresh: () => Promise<unknown>;
}

/** Fetches the cloud's estimate for the edited settings. The last estimate stays until the next has come. */
export function useEstimate<Answer>({
  settings,
  ask,
  oneAtATime,
  isChanged,
  refresh,
}: EstimateOptions<Answer>) {
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  // The user may have edited something since the estimate was asked for.
  const giveUp = useLatest(() => {
    if (!isChanged) void run({ write: async () => {}, refresh, leave: true });
  });
  const isDrumTurning = useIsDrumTurning();
  const [asked, setAsked] = useState(settings);
  const [estimate, setEstimate] = useState<Answer>();
  const { data, isLoading, hasFailed } = useLoad(ask, {
    key: asked,
    onFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: giveUp }),
  });
  if (data && data !== estimate) setEstimate(data);
  const waits = isDrumTurning || (oneAtATime && isLoading);
  if (settings !== asked && !hasFailed && !waits) setAsked(settings);
  return { estimate, isLoading };
}
