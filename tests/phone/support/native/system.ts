// These stand-ins describe the phone and play its small services.
import { randomFillSync, randomUUID } from "node:crypto";
import { readFileSync } from "node:fs";

import { device, os } from "../device";
import { done, playExpoModule } from "../play";
import { changeAppState } from "./toolkit";

playExpoModule(
  "ExpoDevice",
  os === "ios"
    ? { osVersion: "18.1", modelId: "iPhone16,1", modelName: "iPhone 15 Pro", manufacturer: "Apple" }
    : {
        osVersion: "15",
        platformApiLevel: 35,
        designName: "shiba",
        modelName: "Pixel 8",
        manufacturer: "Google",
      },
);
playExpoModule("ExpoApplication", {
  applicationId: "com.tavelo.ovra",
  nativeApplicationVersion: "1.0.0",
  nativeBuildVersion: "1",
});
playExpoModule("ExpoLocalization", {
  getLocales() {
    const [languageCode, regionCode] = device.language.split("-");
    return [{ languageTag: device.language, languageCode, regionCode }];
  },
  getCalendars: () => [{ timeZone: "Asia/Tokyo", uses24hourClock: true }],
});
playExpoModule("ExpoCrypto", {
  getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
  randomUUID: () => randomUUID(),
});

playExpoModule("ExpoHaptics", { impactAsync: done, selectionAsync: done, notificationAsync: done });
playExpoModule("ExpoClipboard", {
  setStringAsync: async () => true,
  async getStringAsync() {
    // An iPhone asks its user first, and until its question has faded out, the application is not active.
    if (os === "ios" && device.clipboard) {
      changeAppState("inactive");
      setTimeout(() => changeAppState("active"), 50);
    }
    return device.hasFocus ? device.clipboard : "";
  },
});
playExpoModule("ExpoKeepAwake", { activate: done, deactivate: done });
playExpoModule("ExpoStoreReview", { isAvailableAsync: async () => true, requestReview: done });
playExpoModule("ExpoSharing", { shareAsync: done });
playExpoModule("ExpoMailComposer", {
  isAvailableAsync: async () => true,
  composeAsync: async () => ({ status: "sent" }),
});

const LAUNCHER =
  "node_modules/expo-intent-launcher/android/src/main/java/expo/modules/intentlauncher/IntentLauncherModule.kt";
/** Android answers while the other application opens, and an answer that nobody waits for yet is lost. */
const isAnswerHeard = /pendingPromise = promise\s.*startActivityForResult/.test(
  readFileSync(LAUNCHER, "utf8"),
);
let isLaunching = false;
playExpoModule("ExpoIntentLauncher", {
  async startActivity() {
    if (isLaunching) throw new Error("IntentLauncher activity is already started.");
    isLaunching = !isAnswerHeard;
    return isAnswerHeard ? { resultCode: 0 } : new Promise(() => {});
  },
  async getApplicationIcon(name: string) {
    throw new Error(`Package not found: ${name}`);
  },
});
// No application on this phone takes an https link.
if (os === "ios") playExpoModule("ApplicationLinksModule", { open: async () => false });
playExpoModule("ExpoWebBrowser", {
  openBrowserAsync: async () => ({ type: "opened" }),
  openAuthSessionAsync: async () => ({ type: "cancel" }),
  getCustomTabsSupportingBrowsersAsync: async () => ({ servicePackages: ["a.browser"] }),
});
