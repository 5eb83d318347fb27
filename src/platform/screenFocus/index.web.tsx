import { useLayoutEffect, useRef } from "react";

import type { FocusScopeFacility } from "./contract";

/** The navigator marks covered screens as hidden, but leaves them in the order of the Tab key. */
function skipCovered(event: KeyboardEvent): void {
  if (event.key !== "Tab" || document.querySelector('[aria-modal="true"]')) return;
  // Covered screens are inert only during this key press, since `inert` restyles everything inside them.
  for (const covered of document.querySelectorAll<HTMLElement>('div[aria-hidden="true"]')) {
    covered.inert = true;
    setTimeout(() => (covered.inert = false));
  }
}

globalThis.document?.addEventListener("keydown", skipCovered, true);

const MOST_FRAMES = 60;

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || focused.closest('[aria-hidden="true"]') !== null;

export const FocusScope: FocusScopeFacility = ({ isInFront, children }) => {
  const scope = useRef<HTMLDivElement>(null);
  const lastFocused = useRef<HTMLElement>(undefined);

  useLayoutEffect(() => {
    if (!isInFront) return;
    let frames = 0;
    const takeFocus = () => {
      if (!isLost(document.activeElement)) return;
      const last = lastFocused.current;
      // A text field is not focused again, because that would raise the keyboard in a phone's browser.
      const target = last?.isConnected && !last.matches("input, textarea") ? last : scope.current;
      target?.focus({ preventScroll: true });
      // A screen that comes back can't take the focus until the navigator has made it visible again.
      if ((frames += 1) < MOST_FRAMES) frame = requestAnimationFrame(takeFocus);
    };
    // Waiting one frame lets a field with `autoFocus` take the focus first.
    let frame = requestAnimationFrame(takeFocus);
    // The header is outside the scope, so the listener is on the whole document.
    const remember = ({ target }: FocusEvent) => (lastFocused.current = target as HTMLElement);
    document.addEventListener("focusin", remember);
    return () => {
      cancelAnimationFrame(frame);
      document.removeEventListener("focusin", remember);
    };
  }, [isInFront]);

  return (
    <div ref={scope} style={FILL} tabIndex={-1}>
      {children}
    </div>
  );
};

const FILL = { display: "flex", flexDirection: "column", flex: 1, minHeight: 0, outline: "none" } as const;
