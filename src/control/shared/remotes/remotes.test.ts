import { expect, it } from "vitest";

import { getNearest, slotPlaces } from "@/control/shared/buttonGrid/slots";
import type { LayoutButton, LayoutTemplate } from "@/model/appliance";

import { buttonLayout, ringSize } from "./buttonLayout";
import { mapToMappedButton } from "./mapToMappedButton";
import { buildGridLayout, getButtonList } from "./projectorGrid";

it.each([
  [390, 242, 331, 296],
  [347, 242, 331, 283],
  [320, 224, 304, 256],
  [272, 192, 256, 208],
  [240, 192, 240, 176],
])(
  "on a page %i wide three buttons take %i, four take %i and the ring takes %i",
  (width, three, four, ring) => {
    expect(buttonLayout(width)).toEqual({ three, four });
    expect(ringSize(width)).toBe(ring);
  },
);

it("puts the later of two buttons with the same name on the ring, and all others beneath it", () => {
  const [on, off, odd, laterOn] = [
    { name: "on", label: "1" },
    { name: "off" },
    { name: "constructor" },
    { name: "on", label: "2" },
  ];
  expect(mapToMappedButton([on, off, odd, laterOn])).toEqual({ on: laterOn, others: [off, odd] });
});

const button = (uuid: string): LayoutButton => ({ type: "button", uuid, x_size: 1, y_size: 1 });
const pad = { type: "control_buttons_1", uuid: "pad", x_size: 2, y_size: 2, templates: [] } as const;
const pair = { type: "plus_minus_buttons_1", uuid: "pair", x_size: 1, y_size: 2, templates: [] } as const;
const unknown = { type: "dial", uuid: "dial", x_size: 2, y_size: 1 } as unknown as LayoutButton;
const [a, b, c] = ["a", "b", "c"].map(button) as [LayoutButton, LayoutButton, LayoutButton];

const template = (x_size: number, y_size: number, ...templates: unknown[]): LayoutTemplate => ({
  type: "template",
  x_size,
  y_size,
  templates: templates as LayoutTemplate["templates"],
});

it.each([
  ["a pair between single buttons", template(3, 2, a, pair, b, c), "a+c pair b"],
  ["a pad before more buttons than there is room for", template(3, 2, pad, a, b, c), "pad a+b"],
  ["a pad that goes on in the first column", template(3, 3, a, b, pad), "a b pad"],
  ["an unknown kind, whose corner stays free", template(3, 1, unknown, a, b), "a b"],
  ["no columns", template(0, 2, a), ""],
])("places %s", (_, node, columns) => {
  const drawn = getButtonList(node).map((column) => column.map(({ uuid }) => uuid).join("+"));
  expect(drawn.join(" ")).toBe(columns);
});

it.each([
  [4, [a, b, c, a, b, c], "4 2"],
  [4, [a, template(1, 1, b), c], "1 template 1"],
  [4, [a, unknown, c], "1 1"],
  [undefined, [a, b, c, a, b, c], "6"],
])("gathers single buttons in rows of %s", (x_size, templates, rows) => {
  const layout = buildGridLayout({ x_size, templates });
  expect(layout.map((row) => (row.kind === "buttons" ? row.buttons.length : "template")).join(" ")).toBe(
    rows,
  );
});

it("centres every row of learned signals", () => {
  const x = slotPlaces(5, 390).map((place) => place.x);
  expect(x).toEqual([27, 111, 195, 279, 153]);
  expect(slotPlaces(2, 50).map((place) => place.y)).toEqual([0, 108]);
});

it.each([
  [{ x: 190, y: 95 }, 5, 50],
  [{ x: 150, y: 50 }, 1, 2500],
  [{ x: 60, y: 0 }, 0, 0],
])("finds the slot nearest to %o", (corner, slot, distance) => {
  const places = [0, 100].flatMap((y) => [0, 100, 200].map((x) => ({ x, y })));
  expect(getNearest(corner, places)).toEqual({ slot, distance });
});
