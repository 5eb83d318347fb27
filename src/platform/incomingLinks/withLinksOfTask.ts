import { type ConfigPlugin, withMainActivity } from "expo/config-plugins";

const CLASS = "class MainActivity : ReactActivity() {\n";
const CREATE = "    super.onCreate(null)\n";

const KEEP = `  // React Native drops a link that comes before JavaScript runs. It is then read as the link of the start.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

const FORGET = `    // Android repeats the link that once opened the application for as long as that is among the recent ones.
    val isRecent = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isRecent) {
      intent.data = null
      // Only with this action does a development build go on with the server that it had.
      intent.action = android.content.Intent.ACTION_MAIN
    }
`;

/** This config plugin lets a link reach Android's application when the system has ended it, and only once. */
const withLinksOfTask: ConfigPlugin = (config) =>
  withMainActivity(config, (android) => {
    const { contents } = android.modResults;
    if (contents.includes(KEEP)) return android;
    for (const place of [CLASS, CREATE])
      if (!contents.includes(place)) throw new Error("The template of MainActivity.kt has changed.");
    android.modResults.contents = contents
      .replace(CLASS, () => CLASS + KEEP)
      .replace(CREATE, () => FORGET + CREATE);
    return android;
  });

export default withLinksOfTask;
