import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";

/**
 * Gives the record that a form edits. A refresh may end after the form has come, so the form follows the stored record
 * until the user changes something. It waits while another screen is in front, because an editor there knows what it
 * changes by its place.
 */
export function useOpened<Value>(
  given: Value,
  stored: Value | undefined,
  isChanged: (opened: Value) => boolean,
): Value {
  const [opened, setOpened] = useState(given);
  const isInFront = useIsFocused();
  if (stored !== undefined && stored !== opened && isInFront && !isChanged(opened)) setOpened(stored);
  return opened;
}
