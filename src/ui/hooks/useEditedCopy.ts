import { useState } from "react";

const isSameJson = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The working copy follows the original until the user changes something. */
export function useEditedCopy<Value extends object>(
  original: Value,
  isSame: (one: Value, other: Value) => boolean = isSameJson,
) {
  const [edited, setEdited] = useState<Value>();
  return {
    copy: edited ?? original,
    isChanged: edited !== undefined && !isSame(edited, original),
    /** Merges the changes into a plain record. For a class instance use `replace` instead. */
    change: (changes: Partial<Value>) => setEdited((now) => ({ ...(now ?? original), ...changes })),
    replace: (value: Value) => setEdited(value),
    discard: () => setEdited(undefined),
  };
}
