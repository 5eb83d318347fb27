import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { storage } from "@/platform/storage";

const AGREED = "agreedToBackgroundLocation";

const ask = () =>
  new Promise<boolean>((resolve) =>
    Alert.alert(
      i18n.t("Location while the app is closed"),
      i18n.t(
        "Tavelo collects location data even while the app is closed, to run automations when you arrive or leave and to know whether you are at home. To allow this, choose “Allow all the time” in the next step.",
      ),
      [
        { text: i18n.t("Cancel"), style: "cancel", onPress: () => resolve(false) },
        { text: i18n.t("Continue"), onPress: () => resolve(true) },
      ],
      { cancelable: false },
    ),
  );

/**
 * Google Play requires the application to explain background location before Android asks for it. A user who
 * has agreed once is not asked again.
 */
export async function agreesToBackgroundLocation(): Promise<boolean> {
  if (await storage.getItem(AGREED)) return true;
  const agrees = await ask();
  if (agrees) await storage.setItem(AGREED, "yes");
  return agrees;
}
