import { type InvalidEmailError, isUnauthorizedError } from "@/api/errors";
import { openSupportURLWithCountry, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";
import { checkServerStatusShowModalIfTrouble } from "@/store/actions/serverStatus";
import { logout } from "@/store/actions/sign_in/session";
import { store } from "@/store/store";
import { tell } from "@/ui/dialogs";

const stay = { cancelable: false };

export const openMailHelp = (country?: string): void =>
  void openSupportURLWithCountry(country, URLs.NotGettingEmail);

/** An alert's "OK" calls this, so that an ended login is cleared only after the user has read about it. */
export const logOutIfEnded = (failure: unknown) => (): void => {
  if (isUnauthorizedError(failure)) store.dispatch(logout());
};

export function tellInvalidEmail({ message }: InvalidEmailError, country?: string): void {
  Alert.alert("", message, [{ text: i18n.t("Help"), onPress: () => openMailHelp(country) }], stay);
}

export function tellRefusal(failure: unknown, title: string, message?: string): void {
  tell({ title, message }, logOutIfEnded(failure));
}

/** After the alert the public status page is checked, since it may explain why no usable answer came. */
export function tellNetworkError(): void {
  tell(i18n.t("Network Error"));
  void store.dispatch(checkServerStatusShowModalIfTrouble());
}
