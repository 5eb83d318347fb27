/*
 * Builds the glyphs for letters, numbers and short words from the icon library's ready-made
 * characters, set side by side. An entry passes its characters to the word builder, which sums
 * their widths, picks one scale for the whole word and places the characters from left to right.
 * The results are path strings for the 24-unit grid, computed when an entry is called.
 */
import {
  mdiAlphaA,
  mdiAlphaB,
  mdiAlphaC,
  mdiAlphaF,
  mdiAlphaG,
  mdiAlphaH,
  mdiAlphaI,
  mdiAlphaK,
  mdiAlphaL,
  mdiAlphaM,
  mdiAlphaN,
  mdiAlphaO,
  mdiAlphaS,
  mdiAlphaT,
  mdiAlphaV,
  mdiAlphaX,
  mdiNumeric0,
  mdiNumeric1,
  mdiNumeric2,
  mdiNumeric3,
  mdiNumeric4,
  mdiNumeric5,
  mdiNumeric6,
  mdiNumeric7,
  mdiNumeric8,
  mdiNumeric9,
} from "@mdi/js";

import { IconName } from "@/model/iconNames";

import { placed } from "./transformPath";

const letters = {
  A: mdiAlphaA,
  B: mdiAlphaB,
  C: mdiAlphaC,
  F: mdiAlphaF,
  G: mdiAlphaG,
  H: mdiAlphaH,
  I: mdiAlphaI,
  K: mdiAlphaK,
  L: mdiAlphaL,
  M: mdiAlphaM,
  N: mdiAlphaN,
  O: mdiAlphaO,
  S: mdiAlphaS,
  T: mdiAlphaT,
  V: mdiAlphaV,
  X: mdiAlphaX,
  0: mdiNumeric0,
  1: mdiNumeric1,
  2: mdiNumeric2,
  3: mdiNumeric3,
  4: mdiNumeric4,
  5: mdiNumeric5,
  6: mdiNumeric6,
  7: mdiNumeric7,
  8: mdiNumeric8,
  9: mdiNumeric9,
};

/**
 * To `keyof` the digit keys are numbers; the template turns them into strings such as "4".
 */
type Letter = `${keyof typeof letters}`;

const WIDTH = 6;
const GAP = 1.5;
/**
 * These widths are the room a character gets in a word, not its 24-unit square. M needs more than
 * the others, and 1 needs less.
 */
const widths: Partial<Record<Letter, number>> = { M: 10, 1: 4 };

/** A short word, as large as the grid allows. */
const word = (...text: Letter[]) => {
  const widthOf = (letter: Letter) => widths[letter] ?? WIDTH;
  // Starting from minus one gap leaves gaps only between letters. OFF gives 3 * 6 + 2 * 1.5 = 21,
  // which fits at scale 1, while a single A stops at the limit of 1.5.
  const total = text.reduce((sum, letter) => sum + widthOf(letter) + GAP, -GAP);
  const scale = Math.min(1.5, 21 / total);
  let left = 12 - (total * scale) / 2;
  return text
    .map((letter) => {
      const width = widthOf(letter) * scale;
      // `placed` centres the character's whole square on its slot, so the squares of neighbours
      // overlap.
      const path = placed(letters[letter], scale, left + width / 2, 12);
      left += width + GAP * scale;
      return path;
    })
    .join("");
};

export const lettering = {
  [IconName.A]: () => word("A"),
  [IconName.C]: () => word("C"),
  [IconName.F]: () => word("F"),
  [IconName.G]: () => word("G"),
  [IconName.H]: () => word("H"),
  [IconName.I]: () => word("I"),
  [IconName.L]: () => word("L"),
  [IconName.N]: () => word("N"),
  [IconName.S]: () => word("S"),
  [IconName.V]: () => word("V"),
  [IconName.X]: () => word("X"),
  [IconName.AM]: () => word("A", "M"),
  [IconName.BS]: () => word("B", "S"),
  [IconName.CS]: () => word("C", "S"),
  [IconName.FM]: () => word("F", "M"),
  [IconName.TV]: () => word("T", "V"),
  [IconName.Control4K]: () => word("4", "K"),
  [IconName.ControlON]: () => word("O", "N"),
  [IconName.ControlOFF]: () => word("O", "F", "F"),
  [IconName.Control0]: () => word("0"),
  [IconName.Control1]: () => word("1"),
  [IconName.Control2]: () => word("2"),
  [IconName.Control3]: () => word("3"),
  [IconName.Control4]: () => word("4"),
  [IconName.Control5]: () => word("5"),
  [IconName.Control6]: () => word("6"),
  [IconName.Control7]: () => word("7"),
  [IconName.Control8]: () => word("8"),
  [IconName.Controls9]: () => word("9"),
  [IconName.Control10]: () => word("1", "0"),
  [IconName.Control11]: () => word("1", "1"),
  [IconName.Control12]: () => word("1", "2"),
};
