import { twoDigits } from "@/model/values";

/** Gives "YYYY-MM-DD" in the phone's time zone. */
export const toLocalDay = (time: Date): string =>
  [time.getFullYear(), twoDigits(time.getMonth() + 1), twoDigits(time.getDate())].join("-");
