import { describe, expect, it } from "vitest";

import { twoDigits } from "@/model/values";

import { getFormattedTime, range, toSelectable } from "./times";

const evening = ["20", "21", "22", "23", "00", "01"];
const everyHour = range(1, 24, 1).map(twoDigits);
const quarters = ["00", "15", "30", "45"];

// The tests run at UTC+9.
describe("a stored time in lists of local hours and minutes", () => {
  it.each([
    { time: "15:00", hours: evening, shown: "00:00" },
    { time: "11:45", hours: evening, shown: "20:45" },
    { time: "08:00", hours: evening, shown: "20:00" },
    { time: "11:10", hours: evening, shown: "20:00" },
    { time: "15:30", hours: everyHour, shown: "01:30" },
    { time: undefined, hours: evening, shown: "20:00" },
    { time: "", hours: everyHour, shown: "01:00" },
    { time: "99:99", hours: everyHour, shown: "01:00" },
  ])("$time shows as $shown", ({ time, hours, shown }) => {
    const { hour, minute } = toSelectable(time, hours, quarters);
    expect(`${hour}:${minute}`).toBe(shown);
  });

  it.each([
    ["00", "30", "15:30"],
    ["20", "30", "11:30"],
    ["24", "15", "15:15"],
  ])("%s:%s is stored as %s", (hour, minute, stored) => {
    expect(getFormattedTime(hour, minute)).toBe(stored);
  });
});
