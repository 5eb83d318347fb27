import { clock } from "@/platform/clock";
import { toLocalDay } from "@/store/toLocalDay";

/** Today is a selector, so that views move on to the new day at the first store change after midnight. */
export const selectToday = (): string => toLocalDay(new Date(clock.now()));
