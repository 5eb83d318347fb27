import { copyFile } from "node:fs/promises";
import { join } from "node:path";

import { type ConfigPlugin, withDangerousMod, withMainApplication } from "expo/config-plugins";

const PLACE = "    super.onCreate()\n";
const INSTALL = `${PLACE}    CloudClient.install()\n`;

/** This config plugin gives an Android application the HTTP client of `CloudClient.java`. */
const withCloudClient: ConfigPlugin = (config) => {
  const installed = withMainApplication(config, (android) => {
    const { contents } = android.modResults;
    if (contents.includes(INSTALL)) return android;
    if (!contents.includes(PLACE)) throw new Error("The template of MainApplication.kt has changed.");
    android.modResults.contents = contents.replace(PLACE, () => INSTALL);
    return android;
  });
  return withDangerousMod(installed, [
    "android",
    async (android) => {
      const { projectRoot, platformProjectRoot } = android.modRequest;
      const folder = join(platformProjectRoot, "app/src/main/java", ...android.android!.package!.split("."));
      await copyFile(
        join(projectRoot, "src/platform/network/CloudClient.java"),
        join(folder, "CloudClient.java"),
      );
      return android;
    },
  ]);
};

export default withCloudClient;
