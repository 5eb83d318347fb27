import { i18n } from "@/i18n";
import { Alert } from "@/platform/alert";

interface Question {
  title: string;
  message?: string;
  /** This labels the button that confirms. */
  label: string;
}

/** Asks before something that can't be undone. */
export const askToConfirm = ({ title, message, label }: Question, onConfirm: () => unknown): void =>
  Alert.alert(title, message, [
    { text: i18n.t("Cancel"), style: "cancel" },
    { text: label, style: "destructive", onPress: () => void onConfirm() },
  ]);

/** Tells how a flow has ended. Its one button is the only way on. */
export const tellOutcome = ({ title, message, label }: Question, onPress: () => unknown): void =>
  Alert.alert(title, message, [{ text: label, onPress: () => void onPress() }], { cancelable: false });

export const tell = (title: string, message?: string): void =>
  Alert.alert(title, message, [{ text: i18n.t("OK") }]);
