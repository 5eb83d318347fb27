import dayjs, { type ConfigType } from "dayjs";
import "dayjs/locale/ja";
import advancedFormat from "dayjs/plugin/advancedFormat";
import localizedFormat from "dayjs/plugin/localizedFormat";

import { i18n } from "./i18n";

// The folder's index doesn't export this file, so that dayjs stays out of the code loaded at start-up.

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

export { dayjs };
export type { Dayjs } from "dayjs";

/** Writes a local time in the application's language. Japanese often needs a pattern of its own. */
export function formatDate(time: ConfigType, pattern: string, japanesePattern = pattern): string {
  const date = dayjs(time);
  return i18n.locale.startsWith("ja") ? date.locale("ja").format(japanesePattern) : date.format(pattern);
}
