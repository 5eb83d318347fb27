// These stand-ins describe the phone and play its small services.
import { randomFillSync, randomUUID } from "node:crypto";

import { device, os } from "../device";
import { done, playExpoModule } from "../play";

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
playExpoModule("ExpoClipboard", { setStringAsync: async () => true, getStringAsync: async () => "" });
playExpoModule("ExpoKeepAwake", { activate: done, deactivate: done });
playExpoModule("ExpoStoreReview", { isAvailableAsync: async () => true, requestReview: done });
playExpoModule("ExpoSharing", { shareAsync: done });
playExpoModule("ExpoMailComposer", {
  isAvailableAsync: async () => true,
  composeAsync: async () => ({ status: "sent" }),
});
playExpoModule("ExpoIntentLauncher", {
  startActivity: async () => ({ resultCode: 0 }),
  openApplication() {},
});
playExpoModule("ExpoWebBrowser", {
  openBrowserAsync: async () => ({ type: "opened" }),
  openAuthSessionAsync: async () => ({ type: "cancel" }),
  getCustomTabsSupportingBrowsersAsync: async () => ({ servicePackages: ["a.browser"] }),
});
