import { expect, it } from "vitest";

import type { Peripheral } from "@/platform/bluetooth";

import { recognise, type Search, withPeripheral } from "./advertising";

const serial = (text: string, ...flags: number[]) => [...Buffer.from(text), ...flags];
const hub = (data: number[], name = "Ovra-mini0A1B2C"): Peripheral => ({
  id: "one",
  name,
  advertising: { serviceUUIDs: ["ffff"], manufacturerData: Uint8Array.from(data) },
});
const matter = (...data: number[]): Peripheral => ({
  id: "one",
  advertising: { serviceData: { fff6: Uint8Array.from(data) } },
});
const NANO = [0, 0xf3, 0x0a, 0xf1, 0xff, 0x01, 0x80, 0];

const search: Search = { scanName: "^Ovra-mini\\w{6}$", isMatter: false, os: "ios" };

it.each<[string, Peripheral, Partial<Search>, object | "listed" | "ignored"]>([
  [
    "a serial without flags",
    hub(serial("8N224090")),
    {},
    { color: "navy", hasDeviceToken: false, needAuth: false },
  ],
  [
    "a set-up hub of an unknown colour",
    hub(serial("8X224090", 3)),
    {},
    { color: "white", hasDeviceToken: true, needAuth: true },
  ],
  ["a short serial", hub(serial("8N22409")), {}, "listed"],
  ["another name", hub(serial("8N224090"), "Ovra-0A1B2C"), {}, "ignored"],
  [
    "Android's record",
    hub([2, 1, 6, 10, 0xff, ...serial("8B224090", 2)]),
    { os: "android" },
    { color: "black", needAuth: true },
  ],
  ["a record that is cut", hub([2, 1, 6, 10, 0xff, ...serial("8B224090")]), { os: "android" }, "listed"],
  [
    "a record that begins with its end",
    hub([0, 9, 0xff, ...serial("8B224090")]),
    { os: "android" },
    "listed",
  ],
  [
    "a nano over Matter",
    matter(...NANO),
    { isMatter: true },
    { type: "matter", discriminator: [0x0a, 0xf3] },
  ],
  ["the same, not looked for", matter(...NANO), {}, "ignored"],
  ["another maker's Matter device", matter(...NANO.with(3, 0xf2)), { isMatter: true }, "ignored"],
  ["short Matter data", matter(...NANO.slice(1)), { isMatter: true }, "listed"],
])("reads %s", (_, peripheral, changes, expected) => {
  const heard = recognise(peripheral, { ...search, ...changes });
  const read = heard ? (heard.advertising.parsedData ?? "listed") : "ignored";
  expect({ read }).toMatchObject({ read: expected });
});

it("lists a peripheral once, and completes it when its data comes later", () => {
  const [bare, whole] = [[], serial("8W224090")].map((data) => recognise(hub(data), search)!);
  const listed = withPeripheral(withPeripheral([], bare!), whole!);
  expect(listed).toMatchObject([{ advertising: { parsedData: { serial: "8W224090" } } }]);
  expect(withPeripheral(listed, bare!)).toBe(listed);
});
