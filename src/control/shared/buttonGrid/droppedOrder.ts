import { useState } from "react";

type IdOf<Button> = (button: Button) => string | undefined;

/** Sorts buttons as their ids stand in `order`. Those that another phone has added meanwhile come last. */
export function inOrder<Button>(
  buttons: Button[],
  idOf: IdOf<Button>,
  order: (string | undefined)[],
): Button[] {
  const placeOf = (button: Button) => {
    const place = order.indexOf(idOf(button));
    return place < 0 ? order.length : place;
  };
  return [...buttons].sort((one, other) => placeOf(one) - placeOf(other));
}

/** The dropped order holds until the given one changes, so that nothing jumps back while it is saved. */
export function useDroppedOrder<Button>(buttons: Button[], idOf: IdOf<Button>) {
  const given = buttons.map(idOf).join();
  const [dropped, setDropped] = useState<{ over: string; order: (string | undefined)[] }>();
  if (dropped && dropped.over !== given) setDropped(undefined);
  return {
    ordered: dropped ? inOrder(buttons, idOf, dropped.order) : buttons,
    drop: (moved: Button[]) => setDropped({ over: given, order: moved.map(idOf) }),
    takeBack: () => setDropped(undefined),
  };
}
