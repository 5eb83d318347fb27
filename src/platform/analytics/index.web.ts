import { perform } from "../recorder";
import type { Analytics, AnalyticsParameters } from "./contract";

export type { AnalyticsParameters };

let userId: string | undefined;

export const analytics: Analytics = {
  async logEvent(name, parameters) {
    await perform("analytics", "logEvent", { name, parameters });
  },
  async setUserID(id) {
    // The caller repeats this at every render, so only a changed id is passed on.
    if (id !== userId) await perform("analytics", "setUserID", id);
    userId = id;
  },
};
