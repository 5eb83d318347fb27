import { type InvalidEmailError, isUnauthorizedError } from "@/api/errors";
import { openSupportURLWithCountry, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { checkServerStatusShowModalIfTrouble } from "@/store/actions/serverStatus";
import { logout } from "@/store/actions/session";
import { store } from "@/store/store";

const stay = { cancelable: false };

export const openMailHelp = (country?: string): void =>
  void openSupportURLWithCountry(country, URLs.NotGettingEmail, URLs.NotGettingEmail);

/** An alert's "OK" calls this, so that an ended login is cleared only after the user has read about it. */
export const logOutIfEnded = (failure: unknown) => (): void => {
  if (isUnauthorizedError(failure)) store.dispatch(logout());
};

export function tellInvalidEmail({ message }: InvalidEmailError, country?: string): void {
  Alert.alert("", message, [{ text: i18n.t("Help"), onPress: () => openMailHelp(country) }], stay);
}

export function tellRefusal(failure: unknown, title: string, message?: string): void {
  Alert.alert(title, message, [{ text: i18n.t("OK"), onPress: logOutIfEnded(failure) }], stay);
}

/** No usable answer came: the public status page may know why. */
export function tellNetworkError(): void {
  Alert.alert("", i18n.t("Network Error"), [{ text: i18n.t("OK") }]);
  void store.dispatch(checkServerStatusShowModalIfTrouble());
}
