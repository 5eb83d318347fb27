import { perform } from "../recorder";
import type { Intents } from "./contract";
import { FLAG_ACTIVITY_NEW_TASK } from "./flags";

export type { IntentExtras } from "./contract";
export { FLAG_ACTIVITY_NEW_TASK };

const sendIntent: Intents["sendIntent"] = (action, extras, data, flags) =>
  perform("intents", "sendIntent", { action, extras, data, flags });

export const intents: Intents = {
  sendIntent,
  sendIntentWithNewTask: (action) => sendIntent(action, {}, undefined, FLAG_ACTIVITY_NEW_TASK),
  launchOtherApplication: (packageName, activityName) =>
    perform("intents", "launchOtherApplication", { packageName, activityName }),
  async launchOtherApplicationWithScheme(uri) {
    await perform("intents", "launchOtherApplicationWithScheme", uri);
    // The simulator stands in for other applications with web pages.
    if (/^https?:/i.test(uri)) window.open(uri, "_blank", "noopener");
  },
};
