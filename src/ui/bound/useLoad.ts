import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { describeError } from "@/api/errors";
import { clock } from "@/platform/clock";
import { useLatest, useOnRecovery } from "@/ui/hooks";

import { tellLoadFailure } from "./tellLoadFailure";

interface LoadOptions {
  /** When the key changes, the hook forgets the answer and loads again. */
  key?: unknown;
  /** Loads again each time the screen comes back to the front, and not only after a failure. */
  onFocus?: "always";
  /**
   * A failure shows the alert unless this says otherwise. A function decides alone how it goes on after a
   * failure, so the hook doesn't load again by itself.
   */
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

function tell(failure: unknown, began: number, onFailure: LoadOptions["onFailure"] = "alert"): void {
  if (onFailure === "alert") tellLoadFailure(failure, began);
  else if (onFailure === "nothing") console.log("the load failed:", describeError(failure));
  else onFailure(failure);
}

/**
 * Loads when the screen opens. Only the newest load counts, and none after the screen has closed. After a
 * failure it loads again, without another alert, when the screen, the application or the network comes back.
 */
export function useLoad<Data>(load: () => Promise<Data>, options: LoadOptions = {}) {
  const { key, onFocus, onFailure } = options;
  const navigation = useNavigation();
  const fresh: Loaded<Data> = { key, status: "loading", isLoaded: false };
  const [kept, setKept] = useState(fresh);
  const state = Object.is(kept.key, key) ? kept : fresh;
  const newest = useRef<object>(undefined);
  const isClosed = useRef(false);

  /** The promise resolves when this load has ended and never rejects. */
  const start = useLatest((toldAs: LoadOptions["onFailure"]): Promise<void> => {
    // A write may end after its screen has closed, and ask for a refresh.
    if (isClosed.current) return Promise.resolve();
    const mine = { began: clock.now() };
    newest.current = mine;
    const update = (changes: Partial<Loaded<Data>>) =>
      setKept((now) => ({ ...(Object.is(now.key, key) ? now : fresh), ...changes }));
    const end = (outcome: Partial<Loaded<Data>>): boolean => {
      if (newest.current !== mine) return false;
      newest.current = undefined;
      update(outcome);
      return true;
    };
    if (state !== kept || state.status !== "loading") update({ status: "loading" });
    // The call is wrapped in a promise, so that a `load` that throws synchronously fails like any other.
    return new Promise<Data>((resolve) => resolve(load())).then(
      (data) => void end({ status: "loaded", data, isLoaded: true }),
      (failure: unknown) => {
        if (end({ status: "failed" })) tell(failure, mine.began, toldAs);
      },
    );
  });
  const reload = useLatest(() => start(onFailure));

  useEffect(() => {
    isClosed.current = false;
    void reload();
    return () => {
      isClosed.current = true;
      newest.current = undefined;
    };
  }, [key, reload]);

  const hasFailed = state.status === "failed";
  const isRecoverable = hasFailed && typeof onFailure !== "function";
  const recover = useLatest(() => {
    if (isRecoverable && !newest.current && navigation.isFocused()) void start("nothing");
  });
  const focused = useLatest(() => {
    if (isRecoverable) recover();
    else if (onFocus === "always" && !newest.current) void reload();
  });
  useOnRecovery(recover);
  useEffect(() => navigation.addListener("focus", focused), [navigation, focused]);

  const { data, status, isLoaded } = state;
  return { data, isLoaded, isLoading: status === "loading", hasFailed, reload };
}
