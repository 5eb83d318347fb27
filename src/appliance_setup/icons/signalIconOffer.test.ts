/*
 * Checks which services are offered for a type and an icon name with the country "JP", and in
 * which order. The real icon data is used, so a change there can alter the results.
 */
import { expect, it } from "vitest";

import { offeredServices } from "./signalIconOffer";

const APP = "All icons";
const VOICE = ["Google Assistant compatible icons", "Amazon Alexa compatible icons"];

it.each([
  ["TV", "ico_tv", [APP]],
  ["IR", "ico_tv", [...VOICE, APP]],
  ["IR", "ico_light", [...VOICE, "Apple Siri compatible icons", APP]],
  ["IR", "ico_unknown", []],
])("offers the services that a %s with %s has icons for", (applianceType, applianceIconName, labels) => {
  const offered = offeredServices({ applianceType, applianceIconName }, "JP");
  expect(offered.map(({ label }) => label)).toEqual(labels);
});
