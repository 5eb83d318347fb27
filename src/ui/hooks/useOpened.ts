import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";

/**
 * Gives the record that a form edits. A refresh may end after the form has come, so the form follows the stored record
 * until the user changes something, and again once the stored record has these changes: a save may succeed although its
 * answer is lost. It waits while another screen is in front, because an editor there knows what it changes by its
 * place.
 */
export function useOpened<Value>(
  given: Value,
  stored: Value | undefined,
  isChanged: (opened: Value) => boolean,
): Value {
  const [opened, setOpened] = useState(given);
  const isInFront = useIsFocused();
  const hasNews = stored !== undefined && stored !== opened && isInFront;
  if (hasNews && !(isChanged(opened) && isChanged(stored))) setOpened(stored);
  return opened;
}
