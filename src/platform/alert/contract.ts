import type { ComponentType } from "react";

export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** `false` keeps the dialog up until one of its buttons is pressed. */
  cancelable?: boolean;
  /** The dialog has closed without one of its buttons. */
  onDismiss?: () => void;
}

/** Without buttons the dialog has the single button "OK". */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

export interface AlertFacility {
  /** Shows the dialog 100 ms later, so that a closing sheet or overlay is gone by then. */
  Alert: { alert: ShowAlert };
  showAlertNow: ShowAlert;
  /** Stands once at the root of the application. */
  AlertHost: ComponentType;
}
