import { errorCodeWithPrefix } from "@/api/analytics/errorCodes";
import { Linking, openSupportURLWithCountry, URLs } from "@/api/links";
import { settings } from "@/api/settings";
import { i18n } from "@/i18n";
import { OvraProvisioningFailureReason as Reason, provisioningFailureDescription } from "@/model/ovraStatus";
import { openScreen } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { crashReporter } from "@/platform/crashReporter";
import { phone } from "@/platform/phone";
import { JoinError } from "@/platform/wifi";
import { tell } from "@/ui/dialogs";

import { logged } from "../kit/logged";
import { ConnectivityManager, leaveAccessPoint, openSystemWifiSettings } from "./ConnectivityManager";

const openHelp = (title: string, description: string, onDismissPressed?: () => void) =>
  openScreen("InAppHelp", { title, description, onDismissPressed });

const iosWayToWifi = () => i18n.t("Choose the network in Settings > Wi-Fi.");

export function askForHomeWifi() {
  const title = i18n.t("Connect to your home Wi-Fi first");
  const help = () =>
    openHelp(
      i18n.t("Connect to home Wi-Fi to begin setup"),
      i18n.t(
        'Connect your smartphone to the home Wi-Fi, and continue the setup process until you get to the page: “Connect to Ovra’s WiFi.“\n\nOnce you have reached "Connect to Ovra’s WiFi" page, then connect to Tavelo Ovra’s network, following the instructions on the page.',
      ),
    );
  if (phone.os === "ios") return tell({ title, message: iosWayToWifi() }, openSystemWifiSettings, help);
  openSystemWifiSettings();
  tell(title, undefined, help);
}

/** Sends the user to the system's settings to join the hub's network there. */
export function openWiFiSetting() {
  if (phone.os === "android") {
    const message = i18n.t(
      "When connecting to Ovra’s network, a message may appear that says “This Wi-Fi network has no internet access.”\nPlease check message and keep connecting with Ovra.",
    );
    return tell(message, openSystemWifiSettings);
  }
  const mayGetStuck = phone.majorVersion === 13 && phone.minorVersion <= 2;
  const advice = i18n.t(
    'If you fail to continue the setup after connecting to "Ovra-xxxxxx", please reboot your iOS device and try again',
  );
  tell({ title: iosWayToWifi(), message: mayGetStuck ? advice : undefined }, openSystemWifiSettings);
}

/** The user's own refusal needs no message. Android's own dialog reports every failure but a missing hub. */
export function handleConnectToOvraAPError(error: unknown, country: string) {
  const code = error instanceof JoinError ? error.code : "11";
  if (code === "11") {
    const help = () => void openSupportURLWithCountry(country, URLs.NotFoundOvraAP);
    return tell(i18n.t("Tavelo Ovra not found."), undefined, help);
  }
  if (code === "7" || phone.os === "android") return;
  if (code === "8")
    return tell(i18n.t("iOS internal error. Please reboot this iPhone/iPad device and try again."));
  crashReporter.addBreadcrumb({ message: `joining the access point: code ${code}` });
  crashReporter.captureException(error);
  const errorcode = errorCodeWithPrefix(Number(code), "ios14_inapp_settings");
  tell(i18n.t("Unknown error. Please try again. Error Code: {{errorcode}}", { errorcode }));
}

/** The promise tells whether the user has gone to the settings. */
export const toAppSettingsForAcceptLocalNetworkWithAlert = () =>
  new Promise<boolean>((answer) => {
    const allow = () => {
      void logged(Linking.openSettings(), "opening the settings");
      answer(true);
    };
    Alert.alert(
      "",
      i18n.t("In order to continue with the Wi-Fi setup, please allow Local Network access to Tavelo Ovra."),
      [
        { text: i18n.t("Continue"), style: "cancel", onPress: () => answer(false) },
        { text: i18n.t("Allow"), onPress: allow },
      ],
      { onDismiss: () => answer(false) },
    );
  });

export function tellScanFailure(onRetry: () => void) {
  const help = () =>
    openHelp(
      i18n.t("Please reboot your devices"),
      i18n.t(
        "Please reboot Tavelo Ovra and your smartphone, and try again.\n\nAlso, make sure that you are using the supplied cable and adapter (if you have Ovra mini, use such an USB adapter that comes with smartphones) to power Tavelo Ovra.\n\nIf you are using VPN or Ad blocker on your smartphone, please turn them off during the setup.",
      ),
    );
  Alert.alert(
    i18n.t("Failed to scan networks"),
    undefined,
    [
      { text: i18n.t("Cancel"), style: "cancel", onPress: leaveAccessPoint },
      { text: i18n.t("Help"), onPress: help },
      { text: i18n.t("Retry"), onPress: onRetry },
    ],
    { cancelable: false },
  );
}

const WRONG_PASSWORD: number[] = [Reason.REASON_4WAY_HANDSHAKE_TIMEOUT, Reason.REASON_AUTH_FAIL];
const NOT_ABOUT_WIFI: number[] = [
  Reason.REASON_OK,
  Reason.PROVISIONING_REASON_CREATE_DEVICES_FAILED,
  Reason.APP_REASON_DISCONNECTED_WIFI,
];

function helpFor(reason: number, country: string, goBack: () => void, retry: () => void) {
  if (WRONG_PASSWORD.includes(reason)) {
    const description = i18n.t(
      "The password you need to enter here is not “{{password}}”, but is the password used for connecting to your home Wi-Fi.\n\nPlease also confirm the “SSID” part, where it should display your home Wi-Fi name that you are trying to connect Tavelo Ovra.\n\nYou could check what has been input by tapping the ‘eye’ icon.\n\nIf you still keep getting this error, please reboot your smartphone and try again.",
      { password: settings.hub.accessPointPassword },
    );
    return () => openHelp(i18n.t("Confirm the password"), description, goBack);
  }
  if (!NOT_ABOUT_WIFI.includes(reason)) {
    const description = i18n.t(
      "First, check if Ovra’s LED is still blinking in yellow.\n\nIf Ovra’s LED is turned off, please force close this app and re-open to see if Ovra device has successfully been set up.\n\nIf Ovra’s LED is still blinking in yellow, please check below and try again.\n・Reboot Tavelo Ovra and place it near the Wi-Fi router.\n・Reboot the Wi-Fi router.\n・If you use Wi-FI extender or mesh Wi-Fi unit, please turn off the cordless units during the setup\n\nIf you still keep getting this error, please reboot your smartphone and try again.",
    );
    return () => openHelp(i18n.t("Check Ovra’s LED status"), description, goBack);
  }
  if (phone.os !== "ios" || !ConnectivityManager.canConnectToOvraAPInApp()) return undefined;
  const article = URLs.CannotCompleteWiFiSetupOniOS14;
  return () => void openSupportURLWithCountry(country, article).then(retry);
}

/** Each way out leads back to the screen that joins the hub's access point. */
export function tellSetupFailure(reason: number, country: string, goBack: () => void) {
  const retry = () => {
    leaveAccessPoint();
    goBack();
  };
  const help = helpFor(reason, country, goBack, retry);
  Alert.alert(
    i18n.t("Setup failed"),
    reason === Reason.REASON_OK ? undefined : provisioningFailureDescription(reason),
    [...(help ? [{ text: i18n.t("Help"), onPress: help }] : []), { text: i18n.t("Retry"), onPress: retry }],
    { cancelable: false },
  );
}
