import { useLayoutEffect, useRef } from "react";

/**
 * Several drums choose the parts of one value. They may report before the next render, so each change builds on
 * the one before.
 */
export function useJointChange<Value>(value: Value, onChange: (value: Value) => void) {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return (change: (value: Value) => Value) => {
    newest.current = change(newest.current);
    onChange(newest.current);
  };
}
