const { getDefaultConfig } = require("expo/metro-config");

const { provideLicenses } = require("./tools/collectLicenses.mjs");

provideLicenses();

const config = getDefaultConfig(__dirname);

// The browser's QR reader is a WebAssembly file that is served with the application.
config.resolver.assetExts.push("wasm");

// A module runs when it is first used, not when the application starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/**
 * We don't use animated lists or the interaction manager, but they would pull half of react-native-web into
 * the code loaded at start-up.
 */
const UNUSED_IN_BROWSER = /\/(AnimatedFlatList|AnimatedSectionList)$|^\.\.\/InteractionManager$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === "web" && UNUSED_IN_BROWSER.test(name)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
