import { i18n } from "./i18n";

const speaksJapanese = () => i18n.locale.startsWith("ja");

/** Gives "a, b, c", and in Japanese "a、b、c". */
export const toListText = (items: readonly unknown[]): string => items.join(speaksJapanese() ? "、" : ", ");

/** Gives "a-b". Between Japanese letters a line would end at a usual hyphen. */
export const toRangeText = (from: string | number, to: string | number): string =>
  `${from}${speaksJapanese() ? "\u2011" : "-"}${to}`;

/** Gives "a (b)", and in Japanese "a（b）". */
export const withRemark = (text: string, remark: string): string =>
  speaksJapanese() ? `${text}（${remark}）` : `${text} (${remark})`;
