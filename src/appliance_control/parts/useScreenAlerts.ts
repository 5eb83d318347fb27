import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { i18n } from "@/i18n";
import { type AlertButton, type AlertOptions, showAlertNow } from "@/platform/alert";
import { clock } from "@/platform/clock";
import { showAPIAlert } from "@/store/actions/serverStatus";

/** Alerts wait a moment, so that a closing sheet or overlay is gone first. */
const DELAY = 100;

/** A retry that fails at once must leave time to close the screen. Without a network, nobody could close it. */
const RETRY_PAUSE = 3000;

function createScreenAlerts() {
  let isOpen = true;
  let retriedAt = -Infinity;
  // An alert can't be withdrawn once shown, and the one before it may close the screen, so alerts queue here.
  const waiting: { question?: string; show: () => void }[] = [];
  const showFirst = () => clock.after(DELAY, () => (isOpen ? waiting[0]?.show() : waiting.splice(0)));

  const answered = (action?: () => void) => () => {
    waiting.shift();
    if (waiting.length > 0) showFirst();
    if (isOpen) action?.();
  };

  /** An alert without buttons gets a single "OK". A question is not asked again while it is unanswered. */
  function alert(title: string, message = "", buttons?: AlertButton[], options?: AlertOptions) {
    const question = buttons && buttons.length > 1 ? `${title}\n${message}` : undefined;
    if (question && waiting.some((other) => other.question === question)) return;
    const guarded = (buttons ?? [{ text: i18n.t("OK") }]).map((button) => ({
      ...button,
      onPress: answered(button.onPress),
    }));
    const show = () =>
      showAlertNow(title, message, guarded, { ...options, onDismiss: answered(options?.onDismiss) });
    waiting.push({ question, show });
    if (waiting.length === 1) showFirst();
  }

  function apiAlert(error: unknown, options: Parameters<typeof showAPIAlert>[1] = {}) {
    const { onOKButtonPress: retry } = options;
    const onOKButtonPress = () => {
      retriedAt = clock.now();
      retry?.();
    };
    const show = () =>
      isOpen && showAPIAlert(error, { ...options, alert, onOKButtonPress: retry && onOKButtonPress });
    const pause = retriedAt + RETRY_PAUSE - clock.now();
    if (retry && pause > 0) clock.after(pause, show);
    else show();
  }

  const setOpen = (value: boolean) => void (isOpen = value);
  return { alerts: { alert, apiAlert }, setOpen };
}

export type ScreenAlerts = ReturnType<typeof createScreenAlerts>["alerts"];

/** These alerts belong to the screen: once it has closed, none appears and their buttons do nothing. */
export function useScreenAlerts(): ScreenAlerts {
  const navigation = useNavigation();
  const [{ alerts, setOpen }] = useState(createScreenAlerts);
  useEffect(() => {
    setOpen(true);
    // A closed screen stays mounted while it slides away. Another listener may still keep it open.
    const stopListening = navigation.addListener("beforeRemove", (event) => {
      void Promise.resolve().then(() => setOpen(event.defaultPrevented));
    });
    return () => {
      stopListening();
      setOpen(false);
    };
  }, [navigation, setOpen]);
  return alerts;
}
