import * as IntentLauncher from "expo-intent-launcher";

import type { IntentExtras, Intents } from "./contract";
import { FLAG_ACTIVITY_NEW_TASK } from "./flags";

export type { IntentExtras } from "./contract";
export { FLAG_ACTIVITY_NEW_TASK };

const VIEW = "android.intent.action.VIEW";
const MAIN = "android.intent.action.MAIN";

async function start(action: string, params: IntentLauncher.IntentLauncherParams): Promise<void> {
  try {
    await IntentLauncher.startActivityAsync(action, params);
  } catch {
    // The system's own message quotes the link, which may carry a token, and callers log what they get.
    throw new Error(`Nothing on this phone serves ${action}`);
  }
}

/**
 * The intent launcher drops extras that are lists, such as a mail's recipients, so they go into the link
 * instead.
 */
function withRecipients(data: string | undefined, extras: IntentExtras): string | undefined {
  const addresses = extras["android.intent.extra.EMAIL"];
  return data === "mailto:" && addresses ? data + String(addresses) : data;
}

export const intents: Intents = {
  sendIntent(action, extra, data, flags) {
    const link = withRecipients(data, extra);
    return start(action, { extra, flags, ...(link && { data: link }) });
  },
  sendIntentWithNewTask: (action) => start(action, { flags: FLAG_ACTIVITY_NEW_TASK }),
  launchOtherApplication: (packageName, className) =>
    start(MAIN, { packageName, className, flags: FLAG_ACTIVITY_NEW_TASK }),
  launchOtherApplicationWithScheme: (data) => start(VIEW, { data, flags: FLAG_ACTIVITY_NEW_TASK }),
};
