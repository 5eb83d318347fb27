import { i18n } from "@/i18n";
import { isHomeLocationTriggerType } from "@/model/automationTrigger";
import { openIn } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import type { AppThunk } from "@/store/hooks";
import { getLoginUserHomeRole } from "@/store/selectors";

/**
 * Returns whether the trigger needs a home location that isn't set, and if so tells the user who can set it.
 * `onLater` runs when the user doesn't go on to set it.
 */
export const askForHomeLocation =
  (triggerType: string, onLater?: () => void): AppThunk<boolean> =>
  (_dispatch, getState) => {
    const { account } = getState();
    const { home } = account;
    if (!isHomeLocationTriggerType(triggerType) || home?.location) return false;
    const title = i18n.t("Home location not set");
    if (home && getLoginUserHomeRole(account, home.id) === "owner")
      Alert.alert(title, i18n.t("Please set the home location in the settings page"), [
        { text: i18n.t("Later"), onPress: onLater },
        { text: i18n.t("Settings"), onPress: () => openIn("HomeLocationSettings", "HomeSetting", { home }) },
      ]);
    else
      Alert.alert(title, i18n.t("Please ask the home owner to set the home location in the settings page"), [
        { text: i18n.t("OK"), onPress: onLater },
      ]);
    return true;
  };
