/*
 * Changes the generated Android project in two steps: the manifest names a drawable as Firebase's
 * default notification icon, and a file of that name is written to the resources. Both must agree,
 * because the manifest's reference resolves only if the drawable exists.
 */
import { mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from "expo/config-plugins";

const ICON = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
  android:width="24dp" android:height="24dp" android:viewportWidth="60" android:viewportHeight="60">
  <path android:pathData="M6,37L30,13L54,37" android:strokeColor="#FFFFFF" android:strokeWidth="6"
    android:strokeLineCap="round" android:strokeLineJoin="round" />
  <path android:pathData="M23,42a7,7 0 1,0 14,0a7,7 0 1,0 -14,0" android:fillColor="#FFFFFF" />
</vector>
`;

/**
 * This config plugin adds a notification icon. Android's status bar shows only an icon's silhouette, in which
 * the launcher icon would be a solid blot.
 */
const withNotificationIcon: ConfigPlugin = (config) => {
  const named = withAndroidManifest(config, (android) => {
    // The last argument stores the value as `android:resource`, a reference to a drawable, instead
    // of plain text.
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
      const folder = join(android.modRequest.platformProjectRoot, "app/src/main/res/drawable");
      // With `recursive`, an existing folder is no error, so the plugin can run again over the
      // same project.
      await mkdir(folder, { recursive: true });
      await writeFile(join(folder, "notification_icon.xml"), ICON);
      return android;
    },
  ]);
};

export default withNotificationIcon;
