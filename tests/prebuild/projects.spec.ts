import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

import { afterAll, beforeAll, describe, expect, it } from "vitest";

import { settings } from "@/api/settings";

import { autolink, permissionsOf, prebuild, type Projects, root, usageKeys, valuesOf } from "./prebuild";

const MANIFEST = "android/app/src/main/AndroidManifest.xml";
const SOURCES = "android/app/src/main/java/com/tavelo/ovra";
const RESOURCES = "android/app/src/main/res";
const MAIN_ACTIVITY = "android/app/src/main/java/com/tavelo/ovra/MainActivity.kt";
const INFO = "ios/Tavelo/Info.plist";
const APP_DELEGATE = "ios/Tavelo/AppDelegate.swift";
const ENTITLEMENTS = "ios/Tavelo/Tavelo.entitlements";

let projects: Projects;
const read = (path: string) => projects.read(path);
const readSource = (path: string) => readFileSync(join(root, path), "utf8");

describe("without any setting", () => {
  beforeAll(async () => {
    projects = await prebuild();
  });
  afterAll(() => projects.remove());

  it("Android asks for what the application uses, and for nothing else", () => {
    const { asked, removed } = permissionsOf(read(MANIFEST));
    expect(asked.toSorted()).toEqual([
      "ACCESS_BACKGROUND_LOCATION",
      "ACCESS_COARSE_LOCATION",
      "ACCESS_FINE_LOCATION",
      "BLUETOOTH",
      "BLUETOOTH_ADMIN",
      "BLUETOOTH_CONNECT",
      "BLUETOOTH_SCAN",
      "INTERNET",
      "POST_NOTIFICATIONS",
      "READ_EXTERNAL_STORAGE",
      "RECEIVE_BOOT_COMPLETED",
      "VIBRATE",
      "WRITE_EXTERNAL_STORAGE",
    ]);
    expect(removed.toSorted()).toEqual(["AD_ID", "CAMERA", "RECORD_AUDIO", "SYSTEM_ALERT_WINDOW"]);
  });

  it("iOS gives a reason of our own, in both languages, for all that it may ask", () => {
    const keys = usageKeys(read(INFO));
    for (const subject of [
      "LocationWhenInUse",
      "LocationAlways",
      "Bluetooth",
      "LocalNetwork",
      "PhotoLibrary",
      "Microphone",
    ])
      expect(keys.join()).toContain(subject);
    const japanese = read("ios/Tavelo/Supporting/ja.lproj/InfoPlist.strings");
    for (const key of keys) {
      expect(valuesOf(read(INFO), key)[0], key).toMatch(/^Tavelo/);
      expect(japanese).toMatch(new RegExp(`${key} = ".*[ぁ-ん]`));
    }
  });

  it("iOS may get messages in the background, join a hub's Wi-Fi and share a directory", () => {
    expect(valuesOf(read(INFO), "UIBackgroundModes")).toEqual(["remote-notification"]);
    const entitlements = read(ENTITLEMENTS);
    for (const key of ["aps-environment", "networking.HotspotConfiguration", "networking.wifi-info"])
      expect(entitlements).toContain(`${key}</key>`);
    expect(valuesOf(entitlements, "com.apple.security.application-groups")).toHaveLength(1);
  });

  it("the App Store finds neither a background mode nor a private address that it refuses", async () => {
    expect(valuesOf(read(INFO), "UIBackgroundModes")).not.toContain("location");
    // The library demands that mode for geofences, and is mended in its sources.
    const [geofencing] = /"startGeofencingAsync".*?registerTask/s.exec(
      readSource("node_modules/expo-location/ios/LocationModule.swift"),
    )!;
    expect(geofencing).not.toContain("hasBackgroundModeEnabled");
    expect(await autolink("resolve", "apple")).toMatchObject({
      configuration: { buildFromSource: ["expo-location"] },
    });

    const sources = readdirSync(join(root, "src"), { recursive: true, encoding: "utf8" });
    const withPrivateAddress = sources
      .filter((name) => /\.tsx?$/.test(name))
      .filter((name) => /App-Prefs|prefs:root/i.test(readSource(`src/${name}`)));
    expect(withPrivateAddress).toEqual([]);
    expect(read(INFO)).not.toMatch(/App-Prefs/i);
  });

  it("Android builds the intent launcher from its mended source", async () => {
    expect(await autolink("resolve", "android")).toMatchObject({
      configuration: { buildFromSource: ["expo-intent-launcher"] },
    });
  });

  it("iOS finds our own modules, which know the hub's address", async () => {
    const { modules } = (await autolink("resolve", "apple")) as { modules: object[] };
    expect(modules).toContainEqual(
      expect.objectContaining({
        packageName: "phone-extras",
        modules: [
          expect.objectContaining({ class: "HubHttpsModule" }),
          expect.objectContaining({ class: "BackgroundTaskModule" }),
          expect.objectContaining({ class: "ApplicationLinksModule" }),
        ],
      }),
    );
    expect(readSource("modules/phone-extras/ios/HubHttpsModule.swift")).toContain(
      `"${settings.hub.secureEndpoint}"`,
    );
  });

  it("Gradle understands the build file of every library", async () => {
    const { dependencies } = (await autolink("react-native-config", "android")) as {
      dependencies: Record<string, { platforms: { android?: { sourceDir: string } | null } }>;
    };
    const folders = Object.values(dependencies).flatMap(
      ({ platforms }) => platforms.android?.sourceDir ?? [],
    );
    expect(folders.length).toBeGreaterThan(10);
    // A version is looked up by its name, which Gradle takes for a variable when it isn't quoted.
    const unquoted = /^(?!\s*def ).*ext\w*(\.\w+)?\(\s*\w+Version\b.*/gim;
    const faults = folders.flatMap((folder) =>
      readFileSync(join(folder, "build.gradle"), "utf8").match(unquoted),
    );
    expect(faults.filter(Boolean)).toEqual([]);
  });

  it("iOS starts the application in a scene, or without any in the background", () => {
    expect(read(INFO)).toMatch(/<key>UIApplicationSceneManifest<\/key>.*EXExpoAppSceneDelegate/s);
    expect(read(APP_DELEGATE)).toMatch(
      /reactNativeFactory = factory\n.*if self\.window == nil.*return super/s,
    );
  });

  it("Android sends a command once, and notices a connection that has died", () => {
    expect(read(`${SOURCES}/MainApplication.kt`)).toMatch(
      /CloudClient\.install\(\).*loadReactNative\(this\)/s,
    );
    expect(read(`${SOURCES}/CloudClient.java`)).toMatch(/^package com\.tavelo\.ovra;/);
  });

  it("Android keeps a link that comes before JavaScript runs, and forgets it once it was read", () => {
    expect(read(`${SOURCES}/MainActivity.kt`)).toMatch(
      /fun onNewIntent\(.*setIntent\(intent\).*savedInstanceState != null.*intent\.data = null.*ACTION_MAIN\n +\}\n +super\.onCreate/s,
    );
  });

  it("Android may ask whether the Alexa app is installed", () => {
    expect(read(MANIFEST)).toMatch(/<queries>.*<package android:name="com\.amazon\.dee\.app"\/>/s);
  });

  it("iOS may look for the mail applications and the partners' ones", () => {
    const { sesame, morninPlus } = settings.partnerApps;
    const partners = [sesame, morninPlus].map(({ iosLink }) => iosLink.split(":")[0]);
    expect(valuesOf(read(INFO), "LSApplicationQueriesSchemes")).toEqual(
      expect.arrayContaining(["mailto", "googlegmail", "ms-outlook", "message", ...partners]),
    );
  });

  it("both have our icon and splash screen, and follow the phone's theme", () => {
    expect(read(`${RESOURCES}/mipmap-anydpi-v26/ic_launcher.xml`)).toContain("<monochrome");
    expect(read(`${RESOURCES}/drawable/notification_icon.xml`)).toContain("<vector");
    expect(read(`${RESOURCES}/values-ja/notifications.xml`)).toContain('channel_label">お知らせ<');
    expect(read(`${RESOURCES}/values/colors.xml`)).toMatch(/"splashscreen_background">#011C29/i);
    expect(read(`${RESOURCES}/values/strings.xml`)).toMatch(/user_interface_style"[^>]*>automatic/);
    expect(read(MAIN_ACTIVITY)).toMatch(/super\.onConfigurationChanged.*APPEARANCE_LIGHT_NAVIGATION_BARS/s);
    expect(read("ios/Tavelo/Images.xcassets/AppIcon.appiconset/Contents.json")).toContain("App-Icon-1024");
    expect(read("ios/Tavelo/SplashScreen.storyboard")).toContain("SplashScreenLogo");
    expect(valuesOf(read(INFO), "UIUserInterfaceStyle")).toEqual(["Automatic"]);
  });

  it("neither needs a file or an account of the services, and the map has a key to start with", () => {
    expect(read("android/app/build.gradle")).not.toMatch(/google-services|sentry/);
    expect(read(APP_DELEGATE)).not.toContain("Firebase");
    expect(read(MANIFEST)).toMatch(/geo.API_KEY" android:value="[^"]/);
  });
});

describe("with the settings of a release", () => {
  beforeAll(async () => {
    projects = await prebuild(
      {
        EXPO_PUBLIC_APP_LINK_HOST: "https://links.example",
        GOOGLE_MAPS_KEY: "key-of-the-map",
        RETAILER_APP_SCHEME: "retailer",
        FIREBASE_ANDROID_FILE: "./android.json",
        FIREBASE_IOS_FILE: "./ios.plist",
        SENTRY_AUTH_TOKEN: "token-of-the-upload",
      },
      { "android.json": "{}", "ios.plist": '<plist version="1.0"><dict></dict></plist>' },
    );
  });
  afterAll(() => projects.remove());

  it("both open the links of the cloud", () => {
    expect(valuesOf(read(ENTITLEMENTS), "com.apple.developer.associated-domains")).toEqual([
      "applinks:links.example",
    ]);
    const [verified = ""] = /<intent-filter android:autoVerify="true".*?<\/intent-filter>/s.exec(
      read(MANIFEST),
    )!;
    for (const path of ["/app/", "/launch", "/alexa/", "/widget/", "/zeel/"])
      expect(verified).toContain(`scheme="https" android:host="links.example" android:pathPrefix="${path}"`);
  });

  it("both start the services", () => {
    expect(read(MANIFEST)).toContain('android:value="key-of-the-map"');
    expect(valuesOf(read(INFO), "LSApplicationQueriesSchemes")).toContain("retailer");
    expect(read("android/app/google-services.json")).toBe("{}");
    expect(read("android/app/build.gradle")).toContain("com.google.gms.google-services");
    expect(read(APP_DELEGATE)).toMatch(/ExpoReactNativeFactoryProvider.*FirebaseApp\.configure\(\)/s);
    expect(read("android/app/build.gradle")).toContain("sentry.gradle");
    expect(read("android/sentry.properties")).not.toContain("token-of-the-upload");
  });
});
