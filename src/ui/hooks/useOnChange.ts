import { useEffect, useRef } from "react";

/** Runs `onChange` when the value changes, but not on the first render. */
export function useOnChange<Value>(value: Value, onChange: (value: Value) => void): void {
  const last = useRef(value);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    onChange(value);
  });
}
