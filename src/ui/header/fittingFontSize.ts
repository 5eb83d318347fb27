const SMALLEST = 14;

/** These are rough widths of letters, as shares of the font size. Every other letter, as in Japanese, is square. */
const LETTERS: [RegExp, number][] = [
  [/[ !'(),.:;Iijl]/, 0.28],
  [/[-/frt]/, 0.38],
  [/[%@MWmw]/, 0.9],
  [/[A-Z&]/, 0.68],
  [/[ -~]/, 0.58],
];

const shareOf = (letter: string): number => LETTERS.find(([kind]) => kind.test(letter))?.[1] ?? 1;

/** Estimates the width of a line in font sizes. */
export const widthInEms = (line: string): number =>
  Array.from(line, shareOf).reduce((sum, share) => sum + share, 0);

/**
 * Gives the font size at which a line fits the width, down to a size that is still a title's. The line's width is
 * estimated, so that the first frame already has the final size.
 */
export const fittingFontSize = (line: string, width: number, fullSize: number): number =>
  Math.max(SMALLEST, Math.min(fullSize, Math.floor(width / widthInEms(line))));
