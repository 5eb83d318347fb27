import { expect, it } from "vitest";

import { cardWidth, fittingSize, numberStyle, slotWidth, type WidgetWidthType } from "./cardSizes";

it.each<[WidgetWidthType, rootWidth: number, card: number, slot: number]>([
  ["compact_multiple", 160, 128, 136],
  ["compact_multiple", 195, 163, 171],
  ["regular", 434, 343, 351],
  ["regular", 1180, 343, 351],
])("a %s card in %i points is %i wide and starts every %i", (type, rootWidth, card, slot) => {
  expect([cardWidth(type, rootWidth), slotWidth(rootWidth)]).toEqual([card, slot]);
});

it.each([
  [320, 304, 64],
  [321, 289, 72],
])("a single card on a phone of %i points is %i wide, with numbers of size %i", (window, width, size) => {
  expect(cardWidth("compact_single", window)).toBe(width);
  expect(numberStyle("compact_single", window).fontSize).toBe(size);
});

it("makes a number smaller only where it would leave the card", () => {
  expect(fittingSize("23.4°", 50, 131)).toBe(50);
  expect(fittingSize("100.4°", 50, 131)).toBeLessThan(50);
  expect(fittingSize("23.4°", 50, 96)).toBeLessThan(50);
});
