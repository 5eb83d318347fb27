/*
 * Pins down the request bodies for both appliances as exact JSON text, so the order of members and
 * the absence of undefined ones count too.
 */
import { expect, it } from "vitest";

import { isSameSmartEcoMode, toAirConBody, toBatteryBody } from "./requests";

/**
 * The first area is the larger one, so an expected 4 proves that the default follows the list's
 * order.
 */
const campaign = { contract_areas: [4, 3], campaign_slug: "winter" };

it.each([
  [
    { enabled: true },
    '{"enabled":"true","area":4,"adjust_type":"adjust2","apply_all":false,"campaign_slug":"winter"}',
  ],
  [{ enabled: false, area: 3, apply_all: true }, '{"enabled":"false","area":3,"campaign_slug":"winter"}'],
  [{ contract_areas: [] }, '{"enabled":"false","campaign_slug":"winter"}'],
])("sends of an air conditioner's %j what the cloud expects", (mode, body) => {
  expect(JSON.stringify(toAirConBody({ ...campaign, ...mode }))).toBe(body);
});

// The reserve of 0 must survive, since only a missing one gets the default.
it("completes a battery's record after its own members, and counts that as a change", () => {
  const received = { safe_minimum: 0, ...campaign };
  const body = toBatteryBody(received);
  expect(JSON.stringify(body)).toBe(
    '{"safe_minimum":0,"contract_areas":[4,3],"campaign_slug":"winter","enabled":false,"area":4,"apply_all":false}',
  );
  expect(isSameSmartEcoMode(received, body)).toBe(false);
  expect(isSameSmartEcoMode(body, { ...toBatteryBody(body), active_label: "Now" })).toBe(true);
});
