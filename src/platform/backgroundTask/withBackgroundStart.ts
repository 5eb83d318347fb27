import { type ConfigPlugin, withAppDelegate } from "expo/config-plugins";

const PLACE = "    reactNativeFactory = factory\n";

const START = `
#if !DEBUG
    // A scene starts JavaScript, but a geofence or a push message may start the application without any.
    DispatchQueue.main.asyncAfter(deadline: .now() + 1) {
      if self.window == nil {
        factory.rootViewFactory.initializeReactHost(
          withLaunchOptions: nil,
          bundleConfiguration: factory.bundleConfiguration,
          devMenuConfiguration: RCTDevMenuConfiguration.default())
      }
    }
#endif
`;

/** This config plugin lets JavaScript answer geofences and messages that start an iPhone's application. */
const withBackgroundStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (ios) => {
    const { contents } = ios.modResults;
    if (contents.includes(START)) return ios;
    if (!contents.includes(PLACE)) throw new Error("The template of AppDelegate.swift has changed.");
    ios.modResults.contents = contents.replace(PLACE, () => PLACE + START);
    return ios;
  });

export default withBackgroundStart;
