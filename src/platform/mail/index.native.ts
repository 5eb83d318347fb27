import * as IntentLauncher from "expo-intent-launcher";

import { FLAG_ACTIVITY_NEW_TASK } from "../intents/flags";
import type { Mail } from "./contract";

export const mail: Mail = {
  async openMailer() {
    await IntentLauncher.startActivityAsync("android.intent.action.MAIN", {
      category: "android.intent.category.APP_EMAIL",
      flags: FLAG_ACTIVITY_NEW_TASK,
    });
  },
};
