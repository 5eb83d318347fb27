/*
 * Checks the battery's settings logic without rendering anything. One reported state serves as the
 * base: the save tests lay edits over it and compare the resulting writes, and the display tests
 * wrap it in an appliance with labels. The remaining tests cover the arithmetic on time windows.
 */
import { expect, it } from "vitest";

import {
  automaticModes,
  operationModeSetting,
  type Settings,
  summaryOf,
  toSettings,
  writesFor,
} from "./settings";
import { overlappingEdges, withTime } from "./timeWindows";

/**
 * The forms are mixed on purpose: upper and lower case, and levels as text and as number. The
 * bytes 17 1E 06 0F are hexadecimal for 23, 30, 6 and 15, so charging runs from 23:30 to 6:15.
 */
const reported = {
  operation_mode_setting: "other",
  automatic_operation_mode: "normal",
  charging_time_setting: "171E060F",
  discharging_time_setting: "072d1100",
  runaway_setting: "3",
  charging_limit_setting: 8,
};

// Each row holds a title, the reported operation mode, the edits and the expected writes. In the
// "standby" row the edited discharging window is not sent, because "smart" doesn't use it.
it.each<[string, string, Partial<Settings>, string[]]>([
  [
    "nothing for values in another form",
    "other",
    { charging_time_setting: "171e060f", runaway_setting: 3 },
    [],
  ],
  ["nothing while the unit runs itself", "automatic", { runaway_setting: 5 }, []],
  ["nothing for what the mode doesn't use", "other", { charging_limit_setting: 6 }, []],
  ["one changed level", "other", { runaway_setting: 4 }, ["runaway_setting=4"]],
  [
    "only the hand-back",
    "other",
    { isUnderHub: false, runaway_setting: 4 },
    ["operation_mode_setting=automatic"],
  ],
  [
    "a new mode and its changes, but no take-over from a manual mode",
    "standby",
    { automatic_operation_mode: "smart", discharging_time_setting: "00000100", charging_limit_setting: 9 },
    ["automatic_operation_mode=smart", "charging_limit_setting=9"],
  ],
  [
    "everything of the mode when the hub takes over",
    "automatic",
    { isUnderHub: true },
    [
      "operation_mode_setting=other",
      "automatic_operation_mode=normal",
      "charging_time_setting=0x171e060f",
      "discharging_time_setting=0x072d1100",
      "runaway_setting=3",
    ],
  ],
])("a save sends %s", (_, operation_mode_setting, edits, expected) => {
  const properties = { ...reported, operation_mode_setting };
  expect(
    writesFor({ ...toSettings(properties), ...edits }, properties).map((write) => write.join("=")),
  ).toEqual(expected);
});

const labels = (...values: string[]) => ({
  enum: Object.fromEntries(values.map((value) => [value, { label: value.toUpperCase() }])),
});
/**
 * "restart" has a label here, so the undefined text expected for it below comes from the list of
 * manual modes and not from a missing label.
 */
const battery = (operation_mode_setting: string) => ({
  id: "battery",
  echonetlite: {
    state: { ...reported, operation_mode_setting },
    localize: {
      properties: {
        operation_mode_setting: labels("standby", "restart"),
        automatic_operation_mode: labels("storage", "smart", "energy_saving", "normal"),
      },
    },
  },
});

const SUMMARY = "Charge：23:30-06:15 / Discharge：07:45-17:00\nDepth-of-discharge：30%";

it.each([
  ["other", "⇒ NORMAL", SUMMARY],
  ["automatic", "NORMAL", SUMMARY],
  ["standby", "STANDBY", ""],
  ["restart", undefined, ""],
])("describes the mode %s", (mode, text, summary) => {
  expect([operationModeSetting(battery(mode)), summaryOf(battery(mode).echonetlite.state)]).toEqual([
    text,
    summary,
  ]);
});

// The labels above come in exactly the reverse order, so the test fails without the sorting.
it("lists the automatic modes in a fixed order", () => {
  expect(automaticModes(battery("other")).map(({ value }) => value)).toEqual([
    "normal",
    "energy_saving",
    "smart",
    "storage",
  ]);
});

// 22:32 becomes the bytes 16 and 20, which shows that minutes off the quarter hour survive.
it("changes one edge of a window and keeps the other", () => {
  expect(withTime("17200700", "start", { hour: 22, minute: 32 })).toBe("16200700");
  expect(withTime("17200700", "end", { hour: 10, minute: 15 })).toBe("17200a0f");
});

/**
 * Builds a window on full hours: 23 and 6 give "17000600".
 */
const hours = (from: number, to: number) =>
  [from, 0, to, 0].map((byte) => byte.toString(16).padStart(2, "0")).join("");

// The edges named are those of the discharging window. Windows that merely touch, as at 6:00 in
// the first row, don't overlap. If discharging encloses charging, both edges are named although
// neither lies inside. Rows with 23 or 22 as a start run past midnight.
it.each([
  [2, 6, 6, 9, []],
  [2, 6, 5, 9, ["start"]],
  [2, 6, 0, 3, ["end"]],
  [2, 6, 3, 4, ["start", "end"]],
  [3, 4, 2, 6, ["start", "end"]],
  [23, 6, 7, 17, []],
  [23, 6, 1, 5, ["start", "end"]],
  [23, 6, 5, 9, ["start"]],
  [2, 6, 22, 3, ["end"]],
])("charging from %s to %s and discharging from %s to %s overlap at %j", (from, to, start, end, edges) => {
  expect(overlappingEdges(hours(from, to), hours(start, end))).toEqual(edges);
});
