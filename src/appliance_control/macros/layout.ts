import type { ButtonLayout, LayoutButton } from "@/model/appliance";

const isShown = (item: ButtonLayout["templates"][number]): boolean =>
  item.type === "button" && item.x_size === 1 && item.y_size === 1;

/** The grid shows the plain buttons of one cell, and no other item of the layout. */
export const shownButtons = ({ templates }: ButtonLayout) => templates.filter(isShown) as LayoutButton[];

/** The buttons change places until they follow each other as given. What the grid doesn't show stays where it is. */
export function withOrder(layout: ButtonLayout, buttons: LayoutButton[]): ButtonLayout {
  const order = buttons.map(({ uuid }) => uuid);
  const placeOf = ({ uuid }: LayoutButton) => (order.includes(uuid) ? order.indexOf(uuid) : order.length);
  const waiting = shownButtons(layout).sort((one, other) => placeOf(one) - placeOf(other));
  return { ...layout, templates: layout.templates.map((item) => (isShown(item) && waiting.shift()) || item) };
}
