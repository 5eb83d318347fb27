import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { describeError } from "@/api/errors";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useLatest } from "@/ui/hooks/useLatest";
import { holdOverlay, type Overlay } from "@/ui/sheets/overlay/busyOverlay";

interface LoadOptions {
  /** When the key changes, the hook forgets the answer and loads again. */
  key?: unknown;
  /** Loads again when the screen comes back to the front: each time, or only after a failure. */
  onFocus?: "always" | "afterFailure";
  overlay?: Overlay;
  /** A failure shows the alert unless this says otherwise. */
  onFailure?: "alert" | "nothing" | ((failure: unknown) => void);
}

interface Loaded<Data> {
  key: unknown;
  status: "loading" | "loaded" | "failed";
  /** The last answer stays while the next one is loading, and also when that one fails. */
  data?: Data;
  /** This is true once any load has succeeded for the current key. */
  isLoaded: boolean;
}

function tell(failure: unknown, onFailure: LoadOptions["onFailure"] = "alert"): void {
  if (onFailure === "alert") showAPIAlert(failure);
  else if (onFailure === "nothing") console.log("the load failed:", describeError(failure));
  else onFailure(failure);
}

/** Loads when the screen opens. Only the newest load counts, and none after the screen has closed. */
export function useLoad<Data>(load: () => Promise<Data>, options: LoadOptions = {}) {
  const { key, onFocus, overlay = "none", onFailure } = options;
  const navigation = useNavigation();
  const fresh: Loaded<Data> = { key, status: "loading", isLoaded: false };
  const [kept, setKept] = useState(fresh);
  const state = Object.is(kept.key, key) ? kept : fresh;
  const newest = useRef<{ release: () => void }>(undefined);
  const isClosed = useRef(false);

  const abandon = useLatest(() => {
    newest.current?.release();
    newest.current = undefined;
  });

  /** The promise resolves when this load has ended and never rejects. */
  const reload = useLatest((): Promise<void> => {
    // A write may end after its screen has closed, and ask for a refresh.
    if (isClosed.current) return Promise.resolve();
    abandon();
    const mine = { release: holdOverlay(overlay) };
    newest.current = mine;
    const update = (changes: Partial<Loaded<Data>>) =>
      setKept((now) => ({ ...(Object.is(now.key, key) ? now : fresh), ...changes }));
    const end = (outcome: Partial<Loaded<Data>>): boolean => {
      if (newest.current !== mine) return false;
      abandon();
      update(outcome);
      return true;
    };
    if (state !== kept || state.status !== "loading") update({ status: "loading" });
    // The call is wrapped in a promise, so that a `load` that throws synchronously also releases the overlay.
    return new Promise<Data>((resolve) => resolve(load())).then(
      (data) => void end({ status: "loaded", data, isLoaded: true }),
      (failure: unknown) => {
        if (end({ status: "failed" })) tell(failure, onFailure);
      },
    );
  });

  useEffect(() => {
    isClosed.current = false;
    void reload();
    return () => {
      isClosed.current = true;
      abandon();
    };
  }, [key, reload, abandon]);

  const focused = useLatest(() => {
    const isWanted = onFocus === "always" || (onFocus === "afterFailure" && state.status === "failed");
    if (isWanted && !newest.current) void reload();
  });
  useEffect(() => navigation.addListener("focus", focused), [navigation, focused]);

  const { data, status, isLoaded } = state;
  return { data, isLoaded, isLoading: status === "loading", hasFailed: status === "failed", reload };
}
