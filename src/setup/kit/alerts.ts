import { describeError } from "@/api/errors";
import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";

export interface Words {
  title?: string;
  message: string;
}

/** An alert that only its buttons close, because something has to follow. */
export function tell({ title = "", message }: Words, onOK?: () => void, onHelp?: () => void): void {
  const help = onHelp ? [{ text: i18n.t("Help"), onPress: onHelp }] : [];
  Alert.alert(title, message, [...help, { text: i18n.t("OK"), onPress: onOK }], { cancelable: false });
}

export const hubTimeout = (): Words => ({
  title: i18n.t("Timeout"),
  message: i18n.t("Please restart Tavelo Ovra and the app and try again"),
});

/** Logs a failure in place of throwing it, and answers whether the step has succeeded. */
export const logged = (step: Promise<unknown>, what: string): Promise<boolean> =>
  step.then(
    () => true,
    (error: unknown) => {
      console.warn(`${what} failed:`, describeError(error));
      return false;
    },
  );
