const twoDigits = (value: number) => String(value).padStart(2, "0");

/** "YYYY-MM-DD" in the phone's zone. */
export const toLocalDay = (time: Date): string =>
  [time.getFullYear(), twoDigits(time.getMonth() + 1), twoDigits(time.getDate())].join("-");
