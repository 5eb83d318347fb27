import { useLayoutEffect, useRef, useState } from "react";

/** A function that stays the same object and calls the one of the newest render. */
export function useLatest<Args extends unknown[], Result>(action: (...args: Args) => Result) {
  const latest = useRef(action);
  useLayoutEffect(() => {
    latest.current = action;
  });
  const [stable] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return stable;
}
