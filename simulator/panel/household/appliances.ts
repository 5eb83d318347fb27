import type { JsonObject } from "@/model/json";

import { asText } from "../../json";
import { Refusal } from "../../server/http";
import { appliancesOf } from "../../world/world";
import type { Changes } from "./changes";

export const applianceChanges: Changes = {
  /** The next battery, charger, heater, curtain, lock or Bluetooth device that gets a command refuses it. */
  refuseNextCommand: ({ world }, refuses) => void (world.refusesNextCommand = refuses === true),

  /** `{id, locked}`: somebody turns a lock by hand. Only a Qrio Lock tells of that by itself. */
  turnLock({ world, stream }, value) {
    const { id, locked } = (value ?? {}) as JsonObject;
    for (const home of world.homes) {
      const lock = appliancesOf(home).find((appliance) => appliance.id === asText(id));
      if (!lock) continue;
      if (locked) home.unlocked.delete(lock.id);
      else home.unlocked.add(lock.id);
      if (lock.type === "QRIO_LOCK")
        stream.send({ type: "qrio.read_log.res", payload: { appliance_id: lock.id } });
      return;
    }
    throw new Refusal(404, 404_000, "The household has no lock with this id");
  },
};
