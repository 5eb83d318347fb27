import { perform } from "../recorder";
import { getClientId } from "./clientId";
import type { Analytics, AnalyticsParameters } from "./contract";
import { makeSender } from "./sender";

export type { AnalyticsParameters };

const sender = makeSender(getClientId);
let userId: string | undefined;

export const analytics: Analytics = {
  start: (key) => sender.start(key),
  async logEvent(name, parameters) {
    await perform("analytics", "logEvent", { name, parameters });
    await sender.send({ name, parameters, userId });
  },
  async setUserID(id) {
    // It is called at every drawing of its owner.
    if (id !== userId) await perform("analytics", "setUserID", id);
    userId = id;
  },
};
