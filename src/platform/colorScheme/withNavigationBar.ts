import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const CLASS = "class MainActivity : ReactActivity() {\n";

const FOLLOW = `  // React Native gives the navigation bar its look only once, when the activity is made.
  override fun onConfigurationChanged(newConfig: android.content.res.Configuration) {
    super.onConfigurationChanged(newConfig)
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.R) return
    val light = android.view.WindowInsetsController.APPEARANCE_LIGHT_NAVIGATION_BARS
    // Unlike the new configuration, which is the phone's, this one knows the theme chosen in the application.
    val isDark = resources.configuration.isNightModeActive
    window.insetsController?.setSystemBarsAppearance(if (isDark) 0 else light, light)
  }

`;

/** This config plugin lets Android's navigation bar follow the application's theme. */
const withNavigationBar: ConfigPlugin = (config) =>
  withMainActivity(config, (android) => {
    const { contents } = android.modResults;
    if (contents.includes(FOLLOW)) return android;
    if (!contents.includes(CLASS)) throw new Error("The template of MainActivity.kt has changed.");
    android.modResults.contents = contents.replace(CLASS, () => CLASS + FOLLOW);
    return android;
  });

export default withNavigationBar;
