import { perform } from "../recorder";
import type { Analytics, AnalyticsParameters } from "./contract";

export type { AnalyticsParameters };

let userId: string | undefined;

export const analytics: Analytics = {
  async logEvent(name, parameters) {
    await perform("analytics", "logEvent", { name, parameters });
  },
  async setUserID(id) {
    // It is called at every drawing of its owner.
    if (id !== userId) await perform("analytics", "setUserID", id);
    userId = id;
  },
};
