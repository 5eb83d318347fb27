import type { JsonObject } from "@/model/json";

import { Refusal } from "../../server/http";
import type { Simulator } from "../../server/simulator";
import { addingChanges } from "./adding";
import { applianceChanges } from "./appliances";
import { automationChanges } from "./automations";
import type { Changes } from "./changes";
import { energyChanges } from "./energy";
import { homeChanges } from "./homes";
import { hubChanges } from "./hubs";
import { recordChanges } from "./records";
import { tariffChanges } from "./tariffs";

const CHANGES: Changes = {
  ...recordChanges,
  ...applianceChanges,
  ...energyChanges,
  ...automationChanges,
  ...tariffChanges,
  ...hubChanges,
  ...addingChanges,
  ...homeChanges,
};

/** Carries out each member in its order, and answers under the same names. */
export function changeHousehold(simulator: Simulator, wishes: JsonObject): JsonObject {
  return Object.fromEntries(
    Object.entries(wishes).map(([name, value = null]) => {
      const change = Object.hasOwn(CHANGES, name) ? CHANGES[name] : undefined;
      if (!change)
        throw new Refusal(
          400,
          400_000,
          `The household knows no ${name}, only ${Object.keys(CHANGES).join(", ")}`,
        );
      return [name, change(simulator, value) ?? null];
    }),
  );
}
