import { useState } from "react";

import { carryOver, type Edit, withTry } from "@/model/values/carryOver";

const isSameJson = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The working copy follows the original in everything that the user has not changed. */
export function useEditedCopy<Value extends object>(
  original: Value,
  isSame: (one: Value, other: Value) => boolean = isSameJson,
) {
  const [edit, setEdit] = useState<Edit<Value>>();
  const copyOf = (now: Edit<Value> | undefined) => (now ? carryOver(now, original) : original);
  const copy = copyOf(edit);
  const replace = (value: Value | ((now: Value) => Value)) =>
    setEdit((now) => ({
      opened: original,
      edited: typeof value === "function" ? value(copyOf(now)) : value,
      tried: now?.tried,
    }));
  const isChanged = edit !== undefined && !isSame(copy, original);
  return {
    copy,
    isChanged,
    /** After a save whose answer may have been lost, the original has to be saved, too. */
    mustSave: isChanged || edit?.tried !== undefined,
    /** Merges the changes into a plain record. For a class instance use `replace` instead. */
    change: (changes: Partial<Value>) => replace((now) => ({ ...now, ...changes })),
    replace,
    discard: () => setEdit(undefined),
    /** Makes the user's changes in the newest record, to save it. From then on the cloud may hold them. */
    onto: (newest = original): Value => {
      setEdit((now) => now && { ...now, tried: withTry(now) });
      return edit ? carryOver(edit, newest) : newest;
    },
  };
}
