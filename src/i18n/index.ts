export { i18n, isJapanese, loadTexts } from "./i18n";
export { toListText, toRangeText, withRemark } from "./punctuation";
export type { TextKey } from "./i18n";
