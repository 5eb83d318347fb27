/*
 * Checks the font size and the line break that `nameLines` chooses for names in several scripts.
 */
import { expect, it } from "vitest";

import { nameLines } from "./nameLines";

// シーリングライト has eight letters of one em. In 82 points it fits at size 10, but a dot leaves 71, less
// than the 72 needed at size 9, so the word is broken and keeps size 12.
it.each([
  ["Curtains", 82, false, 12, "Curtains"],
  ["Ceiling lights", 76, false, 12, "Ceiling lights"],
  ["Ceiling lights", 76, true, 12, "Ceiling\nlights"],
  ["Grandmother's air conditioner", 82, true, 10, "Grandmother's\nair conditioner"],
  ["Grandmother's air conditioner", 74, true, 9, "Grandmother's\nair conditioner"],
  ["シーリングライト", 82, false, 10, "シーリングライト"],
  ["天井プロジェクター", 82, false, 11, "天井\nプロジェクター"],
  ["ガレージの蓄電池", 82, false, 12, "ガレージの\n蓄電池"],
  ["シーリングライト", 82, true, 12, "シーリング\nライト"],
  ["おばあちゃんの部屋", 82, true, 10, "おばあちゃんの\n部屋"],
  ["コーヒーメーカー", 82, true, 12, "コーヒー\nメーカー"],
  ["Schlafzimmerdeckenlampe", 82, true, 12, "Schlafzimm\nerdeckenlampe"],
  ["👨‍👩‍👧👨‍👩‍👧👨‍👩‍👧", 100, false, 12, "👨‍👩‍👧\n👨‍👩‍👧👨‍👩‍👧"],
  ["", 82, true, 12, ""],
])("writes %j in %i points (beside a dot: %s) at size %i", (name, width, besideDot, fontSize, text) => {
  expect(nameLines(name, width, besideDot)).toEqual({ fontSize, text });
});
