import type { JsonObject } from "@/model/json";

import type { Simulator } from "../../server/simulator";
import type { Changes } from "./changes";

const firstHome = ({ world }: Simulator) => world.homesOf(world.owner).slice(0, 1);

export const automationChanges: Changes = {
  /** Only a home without automations is shown the cloud's suggestions. */
  removeAutomations(simulator) {
    for (const home of firstHome(simulator)) home.automations = [];
  },

  /** The other members of `{id, …}` overwrite those of the automation with that id. */
  automation(simulator, changes) {
    const { id } = changes as JsonObject;
    for (const automation of firstHome(simulator).flatMap((home) => home.automations))
      if (automation.id === id) Object.assign(automation, changes);
  },

  removeHomeLocation(simulator) {
    for (const home of firstHome(simulator)) delete home.location;
  },
};
