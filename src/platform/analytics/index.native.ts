import * as Firebase from "@react-native-firebase/analytics";

import { hasFirebase } from "../firebase";
import { sayOnce } from "../sayOnce";
import type { Analytics, AnalyticsParameters } from "./contract";

export type { AnalyticsParameters };

function collector(): Firebase.Analytics | undefined {
  if (hasFirebase()) return Firebase.getAnalytics();
  sayOnce("This build has no Firebase file: analytics events stay on this phone.");
  return undefined;
}

/** The service accepts only strings and numbers, and silently drops every other value. */
const flatten = (parameters: AnalyticsParameters) =>
  Object.fromEntries(
    Object.entries(parameters)
      .filter(([, value]) => value != null)
      .map(([key, value]) => [
        key,
        typeof value === "string" || typeof value === "number" ? value : JSON.stringify(value),
      ]),
  );

export const analytics: Analytics = {
  async logEvent(name, parameters) {
    const service = collector();
    if (service) Firebase.logEvent(service, name, flatten(parameters));
  },
  async setUserID(id) {
    const service = collector();
    if (service) await Firebase.setUserId(service, id ?? null);
  },
};
