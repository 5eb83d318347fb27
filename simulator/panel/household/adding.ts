import type { JsonValue } from "@/model/json";

import { Refusal } from "../../server/http";
import { ENDINGS } from "../../world/registration";
import type { Changes } from "./changes";

/** The cloud recognises a remote by a signal of the usual length, but not by a very short one. */
const USUAL_LENGTH = 60;

const endingChanges: Changes = Object.fromEntries(
  Object.entries(ENDINGS).map(([step, endings]): [string, Changes[string]] => [
    step,
    ({ world }, ending) => {
      if (!(endings as readonly JsonValue[]).includes(ending)) {
        throw new Refusal(400, 400_000, `${step} is one of ${endings.join(", ")}`);
      }
      Object.assign(world.endings, { [step]: ending });
    },
  ]),
);

export const addingChanges: Changes = {
  ...endingChanges,

  /** `{hub?, length?}`: somebody presses a remote's key at the hub of that id or name, else at the first one. */
  remoteKey({ world, stream }, value) {
    const { hub, length = USUAL_LENGTH } = (value ?? {}) as { hub?: string; length?: number };
    // Whoever signed in last comes first, since a new account has hubs of its own.
    const device = [world.owner, ...world.sessions.values()]
      .toReversed()
      .flatMap((user) => world.homesOf(user))
      .flatMap(({ devices }) => devices)
      .find(({ id, name }) => hub === undefined || hub === id || hub === name);
    if (!device) throw new Refusal(400, 400_000, "The household has no such hub");
    const data = Array.from({ length }, (_, index) => 420 + (index % 3) * 860);
    stream.send({ type: "ir", created_at: new Date().toISOString(), device, data, freq: 38, format: "us" });
  },
};
