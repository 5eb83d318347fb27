import { mkdir, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from "expo/config-plugins";

const ICON = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
  android:width="24dp" android:height="24dp" android:viewportWidth="60" android:viewportHeight="60">
  <path android:pathData="M6,37L30,13L54,37" android:strokeColor="#FFFFFF" android:strokeWidth="6"
    android:strokeLineCap="round" android:strokeLineJoin="round" />
  <path android:pathData="M23,42a7,7 0 1,0 14,0a7,7 0 1,0 -14,0" android:fillColor="#FFFFFF" />
</vector>
`;

/** Android's settings list the channel by this name. Firebase would call it "Miscellaneous". */
const toChannelName = (name: string) => `<resources>
  <string name="fcm_fallback_notification_channel_label">${name}</string>
</resources>
`;

const RESOURCES = {
  "drawable/notification_icon.xml": ICON,
  "values/notifications.xml": toChannelName("Notifications"),
  "values-ja/notifications.xml": toChannelName("お知らせ"),
};

/**
 * This config plugin gives Android's notifications an icon, and their channel a name. The status bar shows only
 * an icon's silhouette, in which the launcher icon would be a solid blot.
 */
const withNotificationLook: ConfigPlugin = (config) => {
  const named = withAndroidManifest(config, (android) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults),
      "com.google.firebase.messaging.default_notification_icon",
      "@drawable/notification_icon",
      "resource",
    );
    return android;
  });
  return withDangerousMod(named, [
    "android",
    async (android) => {
      const resources = join(android.modRequest.platformProjectRoot, "app/src/main/res");
      for (const [name, text] of Object.entries(RESOURCES)) {
        await mkdir(dirname(join(resources, name)), { recursive: true });
        await writeFile(join(resources, name), text);
      }
      return android;
    },
  ]);
};

export default withNotificationLook;
