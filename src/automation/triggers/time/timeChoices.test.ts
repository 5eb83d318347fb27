/*
 * Checks the conversion between the UTC times and weekdays of stored data and the local ones of
 * the editors. The expected values hold only in a zone nine hours ahead of UTC, where many times
 * fall on different weekdays.
 */
import { expect, it } from "vitest";

import { AutomationFilterDatetime } from "@/model/automation";
import {
  AutomationTriggerDatetime,
  localTimeOfDay,
  toWeekdayFlags,
  WEEKDAYS,
} from "@/model/automationTrigger";

import {
  describePeriod,
  objectionTo,
  toPeriodChoice,
  toTimeChoice,
  toTimeFilter,
  toTimeTrigger,
} from "./timeChoices";

// These tests run nine hours ahead of UTC.
const now = new Date("2025-03-05T20:00:00Z");

it("moves the stored weekday when the time crosses midnight in UTC", () => {
  // Sunday 23:00 in UTC is Monday 08:00 here. Moved to 11:00 here it is 02:00 in UTC, still on
  // Monday, so the stored flag must change from Sunday to Monday.
  const loaded = new AutomationTriggerDatetime({
    type: "datetime",
    trigger: { sunday: true, fire_time: "23:00" },
  });
  const choice = toTimeChoice(loaded, now);
  expect(WEEKDAYS.filter((day) => choice.days[day])).toEqual(["monday"]);
  expect(toTimeTrigger({ ...choice, time: localTimeOfDay(11, 0, now) }).trigger.toJson()).toEqual({
    ...toWeekdayFlags({ monday: true }),
    fire_time: "02:00",
  });
});

// The second row has no end, so it ends an hour after 08:00. In the third, 15:00 in UTC is
// midnight here, which turns Friday and Saturday into the weekend.
it.each([
  [{ monday: true, start_time: "13:00", end_time: "21:00" }, "22:00 - 06:00: Every Monday"],
  [{ sunday: true, saturday: true, start_time: "23:00" }, "08:00 - 09:00: Every Monday, Sunday"],
  [{ friday: true, saturday: true, all_day: true, start_time: "15:00" }, "All day: Every Weekends"],
])("describes the condition %j, and stores it as it was", (json, text) => {
  const period = toPeriodChoice(new AutomationFilterDatetime(json), now);
  expect(describePeriod(period)).toBe(text);
  expect(toTimeFilter(period, now).toJson()).toMatchObject({ ...toWeekdayFlags(json), ...json });
});

it("starts a condition as every whole day, and refuses one without days", () => {
  const period = toPeriodChoice(undefined, now);
  const filter = toTimeFilter(period, now);
  expect(filter).toMatchObject({ allDay: true, startTime: "15:00", endTime: undefined, monday: true });
  expect(objectionTo(filter)).toBeUndefined();
  expect(objectionTo(toTimeFilter({ ...period, days: toWeekdayFlags({}) }, now))).toBe(
    "None of the days are selected.",
  );
});
