import type { GestureResponderEvent } from "react-native";

export type KeyEvent = GestureResponderEvent & { nativeEvent: { key: string } };

/** The keys are the browser's key names, such as "ArrowUp" or "Escape". */
type KeyActions = Record<string, ((event: GestureResponderEvent) => void) | undefined>;

export function answerKey(event: KeyEvent, actions: KeyActions): void {
  const action = actions[event.nativeEvent.key];
  if (!action) return;
  event.preventDefault();
  event.stopPropagation();
  action(event);
}

/** Views on phones get no key events and ignore these props. */
export const onKeys = (actions: KeyActions): object => ({
  onKeyDown: (event: KeyEvent) => answerKey(event, actions),
});
