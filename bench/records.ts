import { Dashboard } from "@/model/home";
import type { JsonObject } from "@/model/json";

import { median } from "./page";

const clock = (work: () => unknown): number => {
  const start = performance.now();
  work();
  return performance.now() - start;
};

const often = (times: number, work: () => unknown): number =>
  median(Array.from({ length: times }, () => clock(work)));

/** Measures the milliseconds needed to parse a dashboard reply, and to change one appliance in it. */
export function records(reply: string): { read: number; change: number } {
  const read = often(30, () => new Dashboard(JSON.parse(reply) as JsonObject, undefined));
  const { homes } = new Dashboard(JSON.parse(reply) as JsonObject, undefined);
  const item = homes[0]?.dashboard.controls.find((control) => control.type === "appliance");
  if (item?.type !== "appliance") throw new Error("the household has no appliance");
  let names = 0;
  const change = often(500, () =>
    item.with({ payload: item.payload.with({ nickname: `Lamp ${names++}` }) }).payload.toJson(),
  );
  return { read, change };
}
