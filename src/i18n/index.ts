export { i18n, interpolateTextLink, isJapanese, loadTexts } from "./i18n";
export { toListText, withRemark } from "./punctuation";
export type { RunSequence, TextKey, TextValues } from "./i18n";
