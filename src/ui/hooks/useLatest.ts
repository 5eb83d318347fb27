import { useLayoutEffect, useRef, useState } from "react";

/** The returned function keeps its identity and always calls the action of the latest render. */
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
