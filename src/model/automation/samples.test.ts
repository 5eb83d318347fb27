import { expect, it } from "vitest";

import { Automation } from ".";
import { automations, energyAutomations, priceNotifications } from "../../../simulator/world/samples";
import { AutomationEnergyFactory, JepxNotification } from "../energyAutomation";
import type { JsonObject } from "../json";

type Kind = [string, JsonObject, (json: JsonObject) => { toJson(): JsonObject } | undefined];

const kinds: Kind[] = [
  ...Object.entries(automations).map(([name, json]): Kind => [name, json, (value) => new Automation(value)]),
  ...Object.entries(energyAutomations).map(([name, json]): Kind => [
    name,
    json,
    AutomationEnergyFactory.create,
  ]),
  ...priceNotifications.map((json): Kind => [
    "price notification",
    json,
    (value) => new JepxNotification(value),
  ]),
];

it.each(kinds)("%s survives writing and reading", (_, json, build) => {
  const record = build(json);
  const written = record?.toJson() ?? {};
  // A reference to an appliance keeps fewer fields than the cloud sends.
  expect(json).toMatchObject(written);

  const again = build(JSON.parse(JSON.stringify(written)) as JsonObject);
  expect(again).toEqual(record);
  // Editors detect changes by comparing JSON strings, so the order of the fields matters too.
  expect(JSON.stringify(again?.toJson())).toBe(JSON.stringify(written));
});
