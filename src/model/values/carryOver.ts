import { isObject, type JsonObject } from "../json";
import { withChanges } from "./withChanges";

/** What an editor was opened with, and what the user has made of it. */
export interface Edit<Value> {
  opened: Value;
  edited: Value;
  /** Earlier saves may have brought these changes into the cloud although their answers were lost. */
  tried?: Value;
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Makes the user's changes in a newer record. What they have taken back after a try is a change, too. Whatever they
 * have not touched keeps its newest value. A list, and a thing that has become another kind of thing, change as a
 * whole.
 */
export function carryOver<Value>({ opened, edited, tried = opened }: Edit<Value>, newest: Value): Value {
  if (isSame(opened, edited) && isSame(opened, tried)) return newest;
  if (!isObject(opened) || !isObject(edited) || !isObject(newest) || edited.type !== newest.type)
    return edited;
  const fields = Object.keys({ ...newest, ...edited }).map((name) => [
    name,
    carryOver(
      { opened: opened[name], edited: edited[name], tried: isObject(tried) ? tried[name] : undefined },
      newest[name],
    ),
  ]);
  return withChanges<JsonObject>(newest, Object.fromEntries(fields)) as Value;
}

/** Adds the present edit to what was tried before. A change stays among them when a later try takes it back. */
export const withTry = <Value>({ opened, edited, tried = opened }: Edit<Value>): Value =>
  carryOver({ opened, edited: tried }, edited);

/** A form makes its edits by this, so that each knows what the earlier saves may have stored. */
export function rememberTries<Value>() {
  let tried: Value | undefined;
  return (opened: Value, edited: Value): Edit<Value> => {
    const edit = { opened, edited, tried };
    tried = withTry(edit);
    return edit;
  };
}
