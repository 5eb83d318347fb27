import { useState } from "react";

const isSameJson = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** A working copy of what is stored. It follows the original until the user has changed something. */
export function useEditedCopy<Value extends object>(
  original: Value,
  isSame: (one: Value, other: Value) => boolean = isSameJson,
) {
  const [edited, setEdited] = useState<Value>();
  return {
    copy: edited ?? original,
    isChanged: edited !== undefined && !isSame(edited, original),
    /** Lays the changes over a plain record. Instances of classes are exchanged whole, by `replace`. */
    change: (changes: Partial<Value>) => setEdited((now) => ({ ...(now ?? original), ...changes })),
    replace: (value: Value) => setEdited(value),
    discard: () => setEdited(undefined),
  };
}
