import { mkdir, writeFile } from "node:fs/promises";
import { join } from "node:path";

import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withDangerousMod } from "expo/config-plugins";

/**
 * Hubs may present this PEM certificate beside those that the system trusts; without one the system alone
 * decides.
 */
const certificate = process.env.EXPO_PUBLIC_HUB_CERTIFICATE;

const ANCHORS = `
    <trust-anchors>
      <certificates src="system" />
      <certificates src="@raw/hub_certificate" />
    </trust-anchors>`;

// A hub in set-up speaks plain HTTP, which Android allows only for the hosts named here.
const toRules = (base = "") => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>${base}
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="true">local</domain>${certificate ? ANCHORS : ""}
  </domain-config>
</network-security-config>
`;

// Development builds load their code from a bundler over plain HTTP.
const ANY_HOST = '\n  <base-config cleartextTrafficPermitted="true" />';

async function write(folder: string, name: string, text: string): Promise<void> {
  await mkdir(folder, { recursive: true });
  await writeFile(join(folder, name), text);
}

/** This config plugin runs at build time and lets Android talk to a hub in set-up. */
const withHubNetwork: ConfigPlugin = (config) => {
  const named = withAndroidManifest(config, (android) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application.$["android:networkSecurityConfig"] = "@xml/hub_network";
    return android;
  });
  return withDangerousMod(named, [
    "android",
    async (android) => {
      const sources = join(android.modRequest.platformProjectRoot, "app/src");
      await write(join(sources, "main/res/xml"), "hub_network.xml", toRules());
      for (const variant of ["debug", "debugOptimized"])
        await write(join(sources, variant, "res/xml"), "hub_network.xml", toRules(ANY_HOST));
      if (certificate) await write(join(sources, "main/res/raw"), "hub_certificate.pem", certificate);
      return android;
    },
  ]);
};

export default withHubNetwork;
