import { logFailure } from "@/api/errors";
import { openSupportURLWithCountry, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { appState } from "@/platform/appState";
import { FLAG_ACTIVITY_NEW_TASK, intents } from "@/platform/intents";
import { links } from "@/platform/links";
import { phone } from "@/platform/phone";

/** The permissions are also read by tasks without a screen, where nobody could answer an alert. */
const alert: typeof Alert.alert = (...content) => {
  if (appState.current() !== "background") Alert.alert(...content);
};

const opening = (open: () => Promise<void>) => (): void =>
  void open().catch(logFailure("the settings can't be opened:"));

export const openAndroidSettings = opening(() =>
  intents.sendIntent(
    "android.settings.APPLICATION_DETAILS_SETTINGS",
    {},
    `package:${phone.packageId}`,
    FLAG_ACTIVITY_NEW_TASK,
  ),
);

const openIOSSettings = opening(() => links.openSettings());

export function showAlertToDeviceSettings(message: string, onSettings = openIOSSettings): void {
  alert(i18n.t("Turn on Location Services"), message, [
    { text: i18n.t("Cancel"), style: "cancel" },
    { text: i18n.t("Settings"), onPress: onSettings },
  ]);
}

/** Offers the settings when Android won't ask for a permission again. */
export function toAppDeviceSettings(message: string): void {
  alert("", message, [{ text: i18n.t("OK"), onPress: openAndroidSettings }], { cancelable: false });
}

/** Tells the user that the system's switch for location is off. */
export function showLocationServicesAlert(message: string, country: string | undefined): void {
  const openHelp = () => void openSupportURLWithCountry(country, URLs.LocationError);
  alert("", message, [
    { text: i18n.t("Help"), onPress: openHelp },
    { text: i18n.t("OK"), style: "cancel" },
  ]);
}
