export { i18n, interpolateTextLink, isJapanese } from "./i18n";
export type { RunSequence, TextKey, TextValues } from "./i18n";
