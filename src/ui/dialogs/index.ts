import { describeError } from "@/api/errors";
import { i18n } from "@/i18n";
import { GlobalNav } from "@/navigation/globalNav";
import { Alert, type AlertButton, showAlertNow } from "@/platform/alert";
import { clipboard } from "@/platform/clipboard";
import { clock } from "@/platform/clock";

export interface Words {
  title?: string;
  message?: string;
  /** This labels the button that agrees, in place of "OK". */
  label?: string;
}

const toWords = (words: string | Words): Words => (typeof words === "string" ? { message: words } : words);

/** Shows a message. When a button leads somewhere, nothing but the buttons closes the alert. */
export function tell(words: string | Words, onOK?: () => unknown, onHelp?: () => void): void {
  const { title = "", message, label = i18n.t("OK") } = toWords(words);
  const help = onHelp ? [{ text: i18n.t("Help"), onPress: onHelp }] : [];
  const ok = { text: label, onPress: onOK && (() => void onOK()) };
  Alert.alert(title, message, [...help, ok], onOK || onHelp ? { cancelable: false } : undefined);
}

/** Copies the text, and tells the user whether that has worked. */
export async function copyText(text: string, confirmation: string): Promise<void> {
  try {
    await clipboard.setString(text);
  } catch (failure) {
    console.warn("the text was not copied:", describeError(failure));
    tell(i18n.t("Copying failed"));
    return;
  }
  tell(confirmation);
}

/** Resolves with whether the user agrees. Dismissing the alert counts as "Cancel". */
export function ask(words: string | Words, cancelStyle: AlertButton["style"] = "cancel"): Promise<boolean> {
  const { title = "", message, label = i18n.t("OK") } = toWords(words);
  return new Promise((resolve) => {
    const refuse = () => resolve(false);
    const buttons = [
      { text: i18n.t("Cancel"), style: cancelStyle, onPress: refuse },
      { text: label, onPress: () => resolve(true) },
    ];
    Alert.alert(title, message, buttons, { cancelable: true, onDismiss: refuse });
  });
}

const DOUBLE_TAP_MS = 450;
const keyInFront = () => GlobalNav.navigationRef.current?.getCurrentRoute()?.key;
let callOff = () => {};

/** Drops a question that still waits for the end of a double tap, since what begins now may close the screen below. */
export const callOffQuestion = (): void => callOff();

/**
 * Asks before something that can't be undone. The question waits until a double tap is over, because the second tap
 * would agree to it unread. It doesn't follow the user to another screen.
 */
export function askToConfirm(
  { title = "", message, label = i18n.t("OK") }: Words,
  onConfirm: () => unknown,
): void {
  const buttons: AlertButton[] = [
    { text: i18n.t("Cancel"), style: "cancel" },
    { text: label, style: "destructive", onPress: () => void onConfirm() },
  ];
  const asking = keyInFront();
  callOff();
  callOff = clock.after(DOUBLE_TAP_MS, () => {
    if (keyInFront() === asking) showAlertNow(title, message, buttons);
  });
}
