import { inOrder } from "@/control/shared/buttonGrid/droppedOrder";
import type { ButtonLayout, LayoutButton } from "@/model/appliance";

const isShown = (item: ButtonLayout["templates"][number]): boolean =>
  item.type === "button" && item.x_size === 1 && item.y_size === 1;

/** The grid shows the plain buttons of one cell, and no other item of the layout. */
export const shownButtons = ({ templates }: ButtonLayout) => templates.filter(isShown) as LayoutButton[];

/** The buttons change places until they follow each other as given. What the grid doesn't show stays where it is. */
export function withOrder(layout: ButtonLayout, buttons: LayoutButton[]): ButtonLayout {
  const idOf = ({ uuid }: LayoutButton) => uuid;
  const waiting = inOrder(shownButtons(layout), idOf, buttons.map(idOf));
  return { ...layout, templates: layout.templates.map((item) => (isShown(item) && waiting.shift()) || item) };
}
