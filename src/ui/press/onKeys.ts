import type { GestureResponderEvent } from "react-native";

export type KeyEvent = GestureResponderEvent & { nativeEvent: { key: string } };

/** Key names of the browser, "ArrowUp" or "Escape", to what they do. */
type KeyActions = Record<string, ((event: GestureResponderEvent) => void) | undefined>;

export function answerKey(event: KeyEvent, actions: KeyActions): void {
  const action = actions[event.nativeEvent.key];
  if (!action) return;
  event.preventDefault();
  event.stopPropagation();
  action(event);
}

/** Views on phones know no keys and ignore this. */
export const onKeys = (actions: KeyActions): object => ({
  onKeyDown: (event: KeyEvent) => answerKey(event, actions),
});
