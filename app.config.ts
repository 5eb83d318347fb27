import type { ExpoConfig } from "expo/config";

const ID = "com.tavelo.ovra";
const NIGHT_BLUE = "#011C29";
const PICTURES = "./src/assets/launcher";

const linkHost = new URL(process.env.EXPO_PUBLIC_APP_LINK_HOST || "https://link.tavelo.example").hostname;
const LINK_PATHS = ["/app/", "/launch", "/alexa/", "/widget/", "/zeel/"];

/** iOS lets the application detect only the URL schemes listed here: mail apps and partners' apps. */
const OTHER_APPS = ["mailto", "googlegmail", "ms-outlook", "message", "sesame", "morninplus"];
const retailerApp = process.env.RETAILER_APP_SCHEME || "zeel";

/** iOS shows these reasons in its permission dialogs. */
const REASONS = {
  NSLocationWhenInUseUsageDescription: {
    en: "Tavelo uses your location to place your home and your automations on the map, and to read the name of your Wi-Fi network while you set up a hub.",
    ja: "ホームやオートメーションの場所を地図上で設定するため、またセットアップ時にWi-Fiネットワーク名を取得するために位置情報を使用します。",
  },
  NSLocationAlwaysAndWhenInUseUsageDescription: {
    en: "Tavelo runs your automations when you arrive at or leave a place you chose, also while the app is closed.",
    ja: "アプリを閉じている間も、設定した場所への到着や出発に合わせてオートメーションを実行するために位置情報を使用します。",
  },
  NSBluetoothAlwaysUsageDescription: {
    en: "Tavelo uses Bluetooth to find your hub and to give it your Wi-Fi settings.",
    ja: "Ovraを検出してWi-Fiの設定を送るためにBluetoothを使用します。",
  },
  NSLocalNetworkUsageDescription: {
    en: "Tavelo talks to your hub over the local network while you set it up.",
    ja: "セットアップ時にOvraと通信するためにローカルネットワークを使用します。",
  },
  NSPhotoLibraryUsageDescription: {
    en: "Tavelo reads the QR code of a device's key from a photo that you choose.",
    ja: "選択した写真から機器の鍵のQRコードを読み取るために使用します。",
  },
  // The application never asks for these three, but the App Store wants a text for anything that a bundled
  // library could ask for.
  NSCameraUsageDescription: {
    en: "Tavelo reads QR codes from photos that you choose; it does not turn the camera on.",
    ja: "QRコードは選択した写真から読み取ります。カメラは起動しません。",
  },
  NSMicrophoneUsageDescription: {
    en: "Tavelo does not use the microphone.",
    ja: "マイクは使用しません。",
  },
  NSMotionUsageDescription: {
    en: "Tavelo's automations use your location only; it does not read your motion activity.",
    ja: "オートメーションには位置情報のみを使用します。モーションデータは取得しません。",
  },
};

const reasonsIn = (language: "en" | "ja") =>
  Object.fromEntries(Object.entries(REASONS).map(([key, texts]) => [key, texts[language]]));

// Without its files Firebase is built in but never started.
const firebase = {
  android: process.env.FIREBASE_ANDROID_FILE || undefined,
  ios: process.env.FIREBASE_IOS_FILE || undefined,
};

type Plugins = NonNullable<ExpoConfig["plugins"]>;

const firebasePlugins: Plugins = firebase.android || firebase.ios ? ["@react-native-firebase/app"] : [];

// The plugin only uploads source maps for readable stacks, and it fails the build without an account.
const sentryPlugins: Plugins = process.env.SENTRY_AUTH_TOKEN ? ["@sentry/react-native/expo"] : [];

const config: ExpoConfig = {
  name: "Tavelo",
  slug: "tavelo",
  version: "1.0.0",
  scheme: "tavelo-ovra",
  orientation: "default",
  userInterfaceStyle: "automatic",
  platforms: ["android", "ios", "web"],
  icon: `${PICTURES}/icon.png`,
  backgroundColor: NIGHT_BLUE,
  locales: { en: { ios: reasonsIn("en") }, ja: { ios: reasonsIn("ja") } },
  android: {
    package: ID,
    googleServicesFile: firebase.android,
    adaptiveIcon: {
      foregroundImage: `${PICTURES}/mark.png`,
      monochromeImage: `${PICTURES}/mark.png`,
      backgroundColor: NIGHT_BLUE,
    },
    intentFilters: [
      {
        action: "VIEW",
        autoVerify: true,
        category: ["BROWSABLE", "DEFAULT"],
        data: LINK_PATHS.map((pathPrefix) => ({ scheme: "https", host: linkHost, pathPrefix })),
      },
    ],
    permissions: [
      "android.permission.POST_NOTIFICATIONS",
      // The task manager registers the geofences again after a reboot, but doesn't request this permission
      // itself.
      "android.permission.RECEIVE_BOOT_COMPLETED",
    ],
    // Libraries bring these along; nothing here uses them.
    blockedPermissions: [
      "android.permission.SYSTEM_ALERT_WINDOW",
      "android.permission.RECORD_AUDIO",
      "android.permission.CAMERA",
      "com.google.android.gms.permission.AD_ID",
    ],
  },
  ios: {
    bundleIdentifier: ID,
    supportsTablet: true,
    googleServicesFile: firebase.ios,
    associatedDomains: [`applinks:${linkHost}`],
    entitlements: {
      // Signing for the store turns this into "production".
      "aps-environment": "development",
      "com.apple.security.application-groups": [`group.${ID}`],
    },
    infoPlist: {
      ...reasonsIn("en"),
      CFBundleLocalizations: ["en", "ja"],
      LSApplicationQueriesSchemes: [...OTHER_APPS, retailerApp],
      UIBackgroundModes: ["remote-notification"],
    },
  },
  web: { bundler: "metro", output: "single" },
  plugins: [
    "./src/platform/network/withCloudClient.ts",
    "./src/platform/hubHttps/withHubNetwork.ts",
    "./src/platform/backgroundTask/withBackgroundStart.ts",
    "./src/platform/colorScheme/withNavigationBar.ts",
    "./src/platform/incomingLinks/withLinksOfTask.ts",
    "./src/platform/geofences/withoutBackgroundFetch.ts",
    "./src/platform/push/withNotificationLook.ts",
    ["expo-splash-screen", { image: `${PICTURES}/mark.png`, imageWidth: 200, backgroundColor: NIGHT_BLUE }],
    ["expo-secure-store", { faceIDPermission: false }],
    [
      "expo-location",
      {
        isAndroidBackgroundLocationEnabled: true,
        isAndroidForegroundServiceEnabled: false,
        locationAlwaysPermission: false,
      },
    ],
    ["expo-camera", { recordAudioAndroid: false }],
    "react-native-ble-plx",
    "react-native-wifi-reborn",
    // With a wrong key Android's map stays grey, but with no key at all the application crashes.
    ["react-native-maps", { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY || "not-set" }],
    [
      "expo-build-properties",
      {
        // Android hides from the application which others are installed, except for these.
        android: { manifestQueries: { package: ["com.amazon.dee.app"] } },
        // Firebase comes as a Swift package, which can't be linked statically. Built with Xcode 27, an application
        // without scenes ends at its launch.
        ios: { useFrameworks: "dynamic", enableSceneSupport: true },
      },
    ],
    ["@react-native-firebase/analytics", { ios: { withoutAdIdSupport: true } }],
    ...firebasePlugins,
    ...sentryPlugins,
  ],
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
