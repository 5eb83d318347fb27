import { TrackingCodeFromDiscover } from "@/api/links";
import type { DiscoverChecklist, DiscoverItem } from "@/model/values";

/** The code belongs to the query, so it stands before a fragment. */
export function withTrackingCode(link: string): string {
  const fragmentStart = link.indexOf("#");
  const end = fragmentStart < 0 ? link.length : fragmentStart;
  const page = link.slice(0, end);
  return `${page}${page.includes("?") ? "&" : "?"}${TrackingCodeFromDiscover}${link.slice(end)}`;
}

export const categoryOf = ({ tag }: DiscoverItem): string => (tag || "TAG").toUpperCase();

/** Groups the tips into columns of two and keeps their order. */
export const tipsArrayToMatrix = <Tip>(tips: Tip[]): Tip[][] =>
  tips.flatMap((_, index) => (index % 2 === 0 ? [tips.slice(index, index + 2)] : []));

/** A step that is not offered to the home is null, and counts neither as done nor towards the total. */
export function countSteps(checklist: DiscoverChecklist) {
  const steps = Object.values(checklist);
  return {
    done: steps.filter((isDone) => isDone === true).length,
    total: steps.filter((isDone) => isDone !== null).length,
  };
}
