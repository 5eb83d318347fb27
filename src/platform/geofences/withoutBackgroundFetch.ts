import { type ConfigPlugin, withInfoPlist } from "expo/config-plugins";

/**
 * This config plugin takes back a background mode that the task manager asks iOS for. Geofences work without it,
 * and the App Store refuses modes that an application doesn't use.
 */
const withoutBackgroundFetch: ConfigPlugin = (config) =>
  withInfoPlist(config, (ios) => {
    const { UIBackgroundModes: modes = [] } = ios.modResults;
    ios.modResults.UIBackgroundModes = modes.filter((mode) => mode !== "fetch");
    return ios;
  });

export default withoutBackgroundFetch;
