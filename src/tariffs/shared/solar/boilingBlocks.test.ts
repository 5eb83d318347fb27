/*
 * Checks boiling hours in Japan while the phone is in another time zone.
 */
import { afterEach, expect, it, vi } from "vitest";

import { AutomationEnergyEcoCute } from "@/model/energyAutomation";

import { boilingBlocks } from "./boilingBlocks";

afterEach(() => vi.unstubAllEnvs());

// Start times are in UTC: 16:30 is 1:30 in Japan, and four hours later is 5.5. A block that passes
// midnight is expected in two pieces.
it.each([
  [false, {}, "22-24 0-2"],
  [false, { night_boil_start_time: "16:30" }, "1.5-5.5"],
  [true, { morning_use: 0 }, "10-14"],
  [true, { morning_use: 1 }, "22-23 10-14"],
  [true, { morning_use: 2 }, "22-24 10-14"],
  [true, { noon_boil_start_time: "12:00" }, "21-24 0-1"],
])("with a full shift %s and %j it boils at %s in Japan", (full_shift, params, hours) => {
  vi.stubEnv("TZ", "America/New_York");
  const automation = new AutomationEnergyEcoCute({
    appliance: { id: "heater" },
    params,
    plan: { full_shift },
  });
  expect(
    boilingBlocks(automation)
      .map((block) => block.join("-"))
      .join(" "),
  ).toBe(hours);
});
