import { widthInEms } from "@/ui/header/fittingFontSize";

const FULL_SIZE = 12;
const SMALLEST = 9;
/** The dot and the gap before it take this much of the first line. */
const DOT_WIDTH = 11;

/** Japanese has no spaces, but its words mostly end where the script changes. */
const WORDS = /[ァ-ヶー]+|[ぁ-ん]+|[一-鿿々]+|[^\s\u2E80-\uFFFF]+|\s+|./gu;
const JAPANESE = /[\u2E80-\uFFFF]/u;
/** No line begins with a sign that belongs to the letter or emoji before it. */
const LETTERS = /.(?:\u200D.|\uFE0F|[\u{1F3FB}-\u{1F3FF}]|[ーァィゥェォッャュョンぁぃぅぇぉっゃゅょん])*/gu;

/**
 * Breaks a tile's name into two lines, of which only the first leaves room for a dot. The text gets a little
 * smaller when a word would not fit otherwise. Only a very long word is broken.
 */
export function nameLines(name: string, width: number, besideDot = false) {
  const room = besideDot ? width - DOT_WIDTH : width;
  const fits = (line: string, fontSize: number) => widthInEms(line.trimEnd()) * fontSize <= room;
  // Latin letters are a little narrower than their estimate.
  const canStay = (word: string) => fits(word, JAPANESE.test(word) ? SMALLEST : 0.95 * SMALLEST);
  const pieces = (name.match(WORDS) ?? []).flatMap((word) =>
    canStay(word) ? word : (word.match(LETTERS) ?? []),
  );
  const widest = Math.max(1, ...pieces.map(widthInEms));
  const fontSize = Math.max(SMALLEST, Math.min(FULL_SIZE, Math.floor(room / widest)));
  const end = pieces.findIndex(
    (_, index) => index > 0 && !fits(pieces.slice(0, index + 1).join(""), fontSize),
  );
  const lines = end > 0 ? [pieces.slice(0, end), pieces.slice(end)] : [pieces];
  return { fontSize, text: lines.map((line) => line.join("").trim()).join("\n") };
}
