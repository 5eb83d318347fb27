import { readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";

import { type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

interface Mend {
  system: "android" | "ios";
  file: string;
  from: string;
  to: string;
}

const BACKGROUND_MODE = `      guard try taskManager.hasBackgroundModeEnabled("location") else {
        throw Exceptions.LocationUpdatesUnavailable()
      }
`;

/**
 * The newest releases of these libraries still have these faults. Each text includes the lines around the fault,
 * so that a mended file can be told from one that has changed.
 */
const MENDS: Mend[] = [
  // Gradle 9 ends the build at a name without quotes.
  ...["compileSdkVersion", "minSdkVersion", "targetSdkVersion"].map((name) => ({
    system: "android" as const,
    file: "react-native-wifi-reborn/android/build.gradle",
    from: `safeExtGet(${name},`,
    to: `safeExtGet("${name}",`,
  })),
  // Xcode 27 fails an archive at the option "-quiet".
  {
    system: "ios",
    file: "expo-modules-jsi/apple/scripts/build-xcframework.sh",
    from: '"$CONFIGURATION" \\\n    -quiet \\\n    -disable',
    to: '"$CONFIGURATION" \\\n    -disable',
  },
  // The App Store refuses the background mode "location" to an application that only has geofences. They work
  // without it, but the library demands it, and then uses what iOS allows in that mode alone.
  {
    system: "ios",
    file: "expo-location/ios/LocationModule.swift",
    from: `GeofencingUnavailable()\n      }\n${BACKGROUND_MODE}\n`,
    to: "GeofencingUnavailable()\n      }\n\n",
  },
  {
    system: "ios",
    file: "expo-location/ios/TaskConsumers/EXGeofencingTaskConsumer.m",
    from: "delegate = self;\n    locationManager.allowsBackgroundLocationUpdates = YES;\n    locationManager.pauses",
    to: "delegate = self;\n    locationManager.pauses",
  },
];

/** Fails when the file has neither the fault nor its mend: a new release then needs a new look. */
export async function mendLibrary(packages: string, { file, from, to }: Omit<Mend, "system">): Promise<void> {
  const path = join(packages, file);
  const text = await readFile(path, "utf8");
  const mended = text.replaceAll(from, () => to);
  if (mended !== text) await writeFile(path, mended);
  else if (!text.includes(to))
    throw new Error(
      `${file} has changed: see in src/platform/withLibraryMends.ts whether it still needs mending.`,
    );
}

/** This config plugin mends libraries in `node_modules` before the native projects are built from them. */
const withLibraryMends: ConfigPlugin = (config) =>
  (["android", "ios"] as const).reduce(
    (mended, system) =>
      withDangerousMod(mended, [
        system,
        async (project) => {
          const packages = join(project.modRequest.projectRoot, "node_modules");
          for (const mend of MENDS) if (mend.system === system) await mendLibrary(packages, mend);
          return project;
        },
      ]),
    config,
  );

export default withLibraryMends;
