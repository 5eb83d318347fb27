import { i18n } from "@/i18n";
import { Alert, type AlertButton } from "@/platform/alert";

/** An alert with the one button "OK". When that button leads somewhere, nothing else closes the alert. */
export function tell(
  message: string,
  { title = "", onOK }: { title?: string; onOK?: () => void } = {},
): void {
  Alert.alert(title, message, [{ text: i18n.t("OK"), onPress: onOK }], { cancelable: !onOK });
}

interface Question {
  title?: string;
  yes?: string;
  cancelStyle?: AlertButton["style"];
}

/** Resolves with whether the user agrees. Dismissing the alert counts as "Cancel". */
export const ask = (
  message: string,
  { title = "", yes = i18n.t("OK"), cancelStyle = "cancel" }: Question = {},
) =>
  new Promise<boolean>((resolve) => {
    const refuse = () => resolve(false);
    const buttons = [
      { text: i18n.t("Cancel"), style: cancelStyle, onPress: refuse },
      { text: yes, onPress: () => resolve(true) },
    ];
    Alert.alert(title, message, buttons, { cancelable: true, onDismiss: refuse });
  });

export const askToRegisterAgain = () =>
  ask(i18n.t("This appliance is already registered. Do you want to register again?"));
