import { formatDate } from "@/i18n/dates";
import type { EnergyGraphMode } from "@/store/rootState";

const day = (time: number) => formatDate(time * 1000, "MMM D, YYYY", "YYYY年M月D日");

/** Names a period in words, given the unix seconds of its first and last point. */
export function chartTerm(mode: EnergyGraphMode, first: number, last: number): string {
  switch (mode) {
    case "DAY":
      return day(first);
    case "WEEK":
      return `${day(first)} - ${day(last)}`;
    case "MONTH":
      return `${formatDate(first * 1000, "MMM D", "YYYY年M月D日")} - ${formatDate(last * 1000, "D, YYYY", "D日")}`;
    case "YEAR":
      return formatDate(first * 1000, "YYYY", "YYYY年");
  }
}
