import type { ComponentType } from "react";

export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** `false` keeps the dialog up until one of its buttons is pressed. */
  cancelable?: boolean;
  /** This is called when the dialog closes without a button being pressed. */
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
  /** The application renders this once, at its root. */
  AlertHost: ComponentType;
}
