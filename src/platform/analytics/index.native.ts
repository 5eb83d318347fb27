import { getClientId } from "./clientId";
import type { Analytics, AnalyticsParameters } from "./contract";
import { makeSender } from "./sender";

export type { AnalyticsParameters };

const sender = makeSender(getClientId);
let userId: string | undefined;

export const analytics: Analytics = {
  start: (key) => sender.start(key),
  logEvent: (name, parameters) => sender.send({ name, parameters, userId }),
  async setUserID(id) {
    userId = id;
  },
};
