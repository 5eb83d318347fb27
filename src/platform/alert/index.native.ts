import { Alert as ToolkitAlert } from "react-native";

import type { AlertFacility, ShowAlert } from "./contract";
import { showSoon } from "./showSoon";

export type { AlertButton, AlertOptions } from "./contract";

export const showAlertNow: ShowAlert = (...dialog) => ToolkitAlert.alert(...dialog);

export const Alert: AlertFacility["Alert"] = { alert: showSoon(showAlertNow) };

/** The phone draws its own dialogs. */
export const AlertHost: AlertFacility["AlertHost"] = () => null;
