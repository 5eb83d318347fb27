/*
 * Checks the order in which `findMistake` tests a credential, and how `fillBoxes` spreads text.
 */
import { expect, it } from "vitest";

import { fillBoxes, findMistake } from "./routeBPair";

const ID = "0123456789abcdef0123456789ABCDEF";

// The bad password "-" beside each bad ID proves that the ID is judged first.
it.each([
  [ID, "abcdEFGH1234", undefined],
  [`${ID.slice(1)} `, "-", "invalid_length_id"],
  [`${ID.slice(1)}G`, "-", "invalid_character_in_id"],
  [ID, "ABCD-FGH123", "invalid_length_password"],
  [ID, "ABCD-FGH1234", "invalid_character_in_password"],
])("finds the first mistake of %s, %s", (id, password, reason) => {
  expect(findMistake({ id, password })?.reason).toBe(reason);
});

// "abcdefgh" makes 8 / 4 + 1 = 3 pieces, so the third box is emptied.
it.each([
  ["", ["", "2", "3", "4"]],
  ["abcde", ["abcd", "e", "3", "4"]],
  ["abcdefgh", ["abcd", "efgh", "", "4"]],
  ["abcdefghijklmnopqrst", ["abcd", "efgh", "ijkl", "mnop"]],
])("spreads %j over the boxes", (text, boxes) => {
  expect(fillBoxes(["1", "2", "3", "4"], text)).toEqual(boxes);
});
