import { Alert as ToolkitAlert } from "react-native";

import type { AlertFacility, ShowAlert } from "./contract";

export type { AlertButton, AlertOptions } from "./contract";

export const showAlertNow: ShowAlert = (...dialog) => ToolkitAlert.alert(...dialog);

export const Alert: AlertFacility["Alert"] = {
  alert: (...dialog) => void setTimeout(() => showAlertNow(...dialog), 100),
};

/** The phone draws its own dialogs. */
export const AlertHost: AlertFacility["AlertHost"] = () => null;
