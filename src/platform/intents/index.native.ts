import * as IntentLauncher from "expo-intent-launcher";

import type { Intents } from "./contract";
import { FLAG_ACTIVITY_NEW_TASK } from "./flags";

export type { IntentExtras } from "./contract";
export { FLAG_ACTIVITY_NEW_TASK };

const VIEW = "android.intent.action.VIEW";
const MAIN = "android.intent.action.MAIN";

async function start(action: string, params: IntentLauncher.IntentLauncherParams): Promise<void> {
  await IntentLauncher.startActivityAsync(action, params);
}

export const intents: Intents = {
  sendIntent: (action, extra, data, flags) => start(action, { extra, flags, ...(data && { data }) }),
  sendIntentWithNewTask: (action) => start(action, { flags: FLAG_ACTIVITY_NEW_TASK }),
  launchOtherApplication: (packageName, className) =>
    start(MAIN, { packageName, className, flags: FLAG_ACTIVITY_NEW_TASK }),
  launchOtherApplicationWithScheme: (data) => start(VIEW, { data, flags: FLAG_ACTIVITY_NEW_TASK }),
};
