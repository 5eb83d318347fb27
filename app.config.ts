import type { ExpoConfig } from "expo/config";

const config: ExpoConfig = {
  name: "Tavelo",
  slug: "tavelo",
  version: "1.0.0",
  scheme: "tavelo-ovra",
  orientation: "default",
  userInterfaceStyle: "automatic",
  platforms: ["android", "ios", "web"],
  android: { package: "com.tavelo.ovra" },
  ios: { bundleIdentifier: "com.tavelo.ovra", supportsTablet: true },
  web: { bundler: "metro", output: "single" },
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
