import { useEffect, useRef, useState } from "react";

import { describeError } from "@/api/errors";
import { leaveUnasked, useScreenNavigation } from "@/navigation/go";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { callOffQuestion } from "@/ui/dialogs";
import { holdOverlay } from "@/ui/sheets/overlay/busyOverlay";

interface RequestOptions {
  /** The application is covered while the request runs, unless the screen shows by itself that it is busy. */
  overlay?: "none";
  /** The alert for a failed write has this title, unless the cloud sends one. */
  alertTitle?: string;
  /** This handles a failed write instead of the alert. */
  onFailure?: (failure: unknown) => void;
  /** A failed refresh shows the alert unless this says otherwise. The write counts as done either way. */
  onRefreshFailure?: "alert" | "nothing" | ((failure: unknown) => void);
}

interface Request<Result> extends RequestOptions {
  write: () => Promise<Result>;
  refresh?: (result: Result) => Promise<unknown>;
  /**
   * This runs last if the screen is still in front, without asking about unsaved changes. `true` goes back.
   */
  leave?: true | ((result: Result) => void);
}

function tellRefreshFailure(failure: unknown, { onRefreshFailure = "alert" }: RequestOptions): void {
  if (onRefreshFailure === "alert") showAPIAlert(failure);
  else if (onRefreshFailure === "nothing") console.log("the refresh failed:", describeError(failure));
  else onRefreshFailure(failure);
}

/** The `try` also catches a refresh that throws synchronously. */
async function refreshAfter<Result>(result: Result, request: Request<Result>): Promise<void> {
  try {
    await request.refresh?.(result);
  } catch (failure) {
    tellRefreshFailure(failure, request);
  }
}

/**
 * Resolves with the write's result, or with undefined after a failure, which it has already shown to the
 * user.
 */
async function carryOut<Result>(request: Request<Result>): Promise<{ result: Result } | undefined> {
  const { write, alertTitle, onFailure, overlay } = request;
  const release = overlay === "none" ? undefined : holdOverlay();
  try {
    const result = await write();
    await refreshAfter(result, request);
    return { result };
  } catch (failure) {
    if (onFailure) onFailure(failure);
    else showAPIAlert(failure, { title: alertTitle });
    return undefined;
  } finally {
    release?.();
  }
}

/**
 * Runs a screen's writes one at a time. `run` never rejects, and resolves with whether the write succeeded.
 *
 *     run({ write: () => client.UpdateHome(id, copy), refresh: () => dispatch(fetchDashboard()), leave: true })
 */
export function useRequest(options: RequestOptions = {}) {
  const navigation = useScreenNavigation();
  const [busy, setBusy] = useState(false);
  const guard = useRef({ isRunning: false, hasLeft: false, isMounted: true });
  useEffect(() => {
    const { current } = guard;
    current.isMounted = true;
    return () => {
      current.isMounted = false;
    };
  }, []);

  const run = async <Result>(request: Request<Result>): Promise<boolean> => {
    const { current } = guard;
    const isInFront = () => current.isMounted && navigation.isFocused();
    // A screen that is sliding away can still be pressed.
    if (current.isRunning || (current.hasLeft && !isInFront())) return false;
    current.isRunning = true;
    current.hasLeft = false;
    callOffQuestion();
    setBusy(true);
    const done = await carryOut({ ...options, ...request });
    current.isRunning = false;
    setBusy(false);
    const { leave } = request;
    if (done && leave && isInFront()) {
      current.hasLeft = true;
      leaveUnasked(() => (leave === true ? navigation.goBack() : leave(done.result)));
    }
    return done !== undefined;
  };

  return { run, busy };
}
