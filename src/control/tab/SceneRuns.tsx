import { useEffect } from "react";

import { finishScene, signalStatusSceneUpdate } from "@/control/state";
import { clock } from "@/platform/clock";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { SceneStatus, type SignalStatusState } from "@/store/rootState";

const ACKNOWLEDGED_WITHIN = 10_000;
/** The appliances need a moment before the cloud knows their new state. */
const SETTLED_AFTER = 1000;

type Run = SignalStatusState["scene_events"][number];

/** Brings every running scene to its end, whether or not its tile is on the screen. */
export function SceneRuns() {
  const runs = useAppSelector(({ signalStatus }) => signalStatus.scene_events);
  return runs
    .filter(({ status }) => status !== SceneStatus.Done)
    .map((run) => <SceneRun key={run.eventid} {...run} />);
}

function SceneRun({ eventid, status }: Run) {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      status === SceneStatus.Sending
        ? clock.after(
            ACKNOWLEDGED_WITHIN,
            () => void dispatch(signalStatusSceneUpdate(eventid, SceneStatus.Done)),
          )
        : clock.after(SETTLED_AFTER, () => void dispatch(finishScene(eventid))),
    [dispatch, eventid, status],
  );
  return null;
}
