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
  // Lets Android speak plain HTTP with a hub that is being set up.
  plugins: ["./src/platform/hubHttps/withHubNetwork.ts"],
  experiments: { reactCompiler: true, tsconfigPaths: true },
};

export default config;
