import { readFileSync, writeFileSync } from "node:fs";

import { root } from "./run.mjs";

const BACKGROUND_MODE = `      guard try taskManager.hasBackgroundModeEnabled("location") else {
        throw Exceptions.LocationUpdatesUnavailable()
      }
`;

const START = "appContext.throwingActivity.startActivityForResult(intent, REQUEST_CODE)";

/**
 * The newest releases of these libraries still have these faults. Each text includes the lines around the fault,
 * so that a mended file can be told from one that has changed.
 */
const MENDS = [
  // Gradle 9 ends the build at a name without quotes.
  ...["compileSdkVersion", "minSdkVersion", "targetSdkVersion"].map((name) => ({
    file: "react-native-wifi-reborn/android/build.gradle",
    from: `safeExtGet(${name},`,
    to: `safeExtGet("${name}",`,
  })),
  // Android answers at once when another application opens in a task of its own. The library was not listening yet, so
  // its promise never resolved, and it refused everything after that.
  {
    file: "expo-intent-launcher/android/src/main/java/expo/modules/intentlauncher/IntentLauncherModule.kt",
    from: `      try {
        ${START}
        pendingPromise = promise
      } catch (e: Throwable) {
`,
    to: `      try {
        pendingPromise = promise
        ${START}
      } catch (e: Throwable) {
        pendingPromise = null
`,
  },
  // Xcode 27 fails an archive at the option "-quiet".
  {
    file: "expo-modules-jsi/apple/scripts/build-xcframework.sh",
    from: '"$CONFIGURATION" \\\n    -quiet \\\n    -disable',
    to: '"$CONFIGURATION" \\\n    -disable',
  },
  // The App Store refuses the background mode "location" to an application that only has geofences. They work
  // without it, but the library demands it, and then uses what iOS allows in that mode alone.
  {
    file: "expo-location/ios/LocationModule.swift",
    from: `GeofencingUnavailable()\n      }\n${BACKGROUND_MODE}\n`,
    to: "GeofencingUnavailable()\n      }\n\n",
  },
  {
    file: "expo-location/ios/TaskConsumers/EXGeofencingTaskConsumer.m",
    from: "delegate = self;\n    locationManager.allowsBackgroundLocationUpdates = YES;\n    locationManager.pauses",
    to: "delegate = self;\n    locationManager.pauses",
  },
  // The library gives one name to all other errors of joining a network, and the user is told their numbers.
  {
    file: "react-native-wifi-reborn/ios/RNWifi.m",
    from: "default:\n                return [ConnectError code:UnableToConnect];",
    to: 'default:\n                return [NSString stringWithFormat:@"%ld", (long)error.code];',
  },
];

/** Fails when the file has neither the fault nor its mend: a new release then needs a new look. */
export function mendLibrary(packages, { file, from, to }) {
  const path = `${packages}/${file}`;
  const text = readFileSync(path, "utf8");
  const mended = text.replaceAll(from, () => to);
  if (mended !== text) writeFileSync(path, mended);
  else if (!text.includes(to))
    throw new Error(`${file} has changed: see in tools/mendLibraries.mjs whether it still needs mending.`);
}

/** Mends libraries in `node_modules`, from which the native projects are built. */
export function mendLibraries() {
  for (const mend of MENDS) mendLibrary(`${root}node_modules`, mend);
}
