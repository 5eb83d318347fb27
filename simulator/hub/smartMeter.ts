import type { JsonObject } from "@/model/json";

import type { House, Hub } from "./hub";

const STEP = 300;

const SEARCH = ["scan_start"];
const LOGIN = [...SEARCH, "scan_found", "connect_start"];
const WHOLE = [
  ...LOGIN,
  "connect_success",
  "node_scan_start",
  "node_scan_found",
  "state_scan_start",
  "state_scan_end",
];

const failure = (type: number) => ({ type: "el.scan.error", error: { type } });
const meter = (instance: string) => ({
  type: "el.scan.res",
  payload: { instance, identifier: "fe0000a5", ip: "", state: { "80": "30" } },
});

/** For each outcome the hub reports these steps, and then its result if there is one. */
const COURSES: Record<House["smartMeterScan"], [progress: string[], end?: JsonObject]> = {
  found: [WHOLE, meter("028801")],
  unsupported: [WHOLE, meter("028a01")],
  timeout: [[...SEARCH, "scan_timeout"], failure(1)],
  notFound: [[...LOGIN, "connect_success", "node_scan_start"], failure(2)],
  unauthorized: [[...LOGIN, "connect_failed"], failure(3)],
  stalls: [SEARCH],
  silent: [[]],
};

/** The hub looks for the meter, and tells the cloud how it goes. A password that begins with WRONG is refused. */
export function scanSmartMeter({ house, device }: Hub, asked: { password: string; tracking_id: string }) {
  const [steps, end] = COURSES[asked.password.startsWith("WRONG") ? "unauthorized" : house.smartMeterScan];
  const events: JsonObject[] = steps.map((event, index) => ({
    type: "el.scan.progress",
    tracking_id: asked.tracking_id,
    event,
    progress: Math.round((100 * index) / (WHOLE.length - 1)),
  }));
  for (const [index, event] of [...events, ...(end ? [end] : [])].entries())
    house.later(STEP * (index + 1), () =>
      house.stream.send({ ...event, created_at: new Date().toISOString(), device }),
    );
}
