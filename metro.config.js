const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// The browser's reader of QR codes is served with the application.
config.resolver.assetExts.push("wasm");

// A module runs when it is first used, not when the application starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

/**
 * Parts of libraries that nobody uses here, but that would bring half of the toolkit into the browser's start:
 * animated lists, and a manager of interactions that phones don't have either.
 */
const UNUSED_IN_BROWSER = /\/(AnimatedFlatList|AnimatedSectionList)$|^\.\.\/InteractionManager$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === "web" && UNUSED_IN_BROWSER.test(name)
    ? { type: "empty" }
    : context.resolveRequest(context, name, platform);

module.exports = config;
