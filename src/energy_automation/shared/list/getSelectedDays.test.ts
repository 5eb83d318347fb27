import { expect, it } from "vitest";

import { toWeekdayFlags, WEEKDAYS } from "@/model/automationTrigger";

import { getSelectedDays } from "./getSelectedDays";

it.each([
  ["SMTWTFS", "Every day"],
  ["S-----S", "Every Weekends"],
  ["-MTWTF-", "Every Weekdays"],
  ["S-TWTF-", "Tue Wed Thu Fri Sun"],
  ["-M----S", "Mon Sat"],
  ["S------", "Sunday"],
  ["-------", ""],
])("tells %s as %j", (week, text) => {
  const flags = Object.fromEntries(WEEKDAYS.map((day, index) => [day, week[index] !== "-"]));
  expect(getSelectedDays(toWeekdayFlags(flags))).toBe(text);
});
