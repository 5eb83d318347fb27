import { Alert as ToolkitAlert } from "react-native";

import { whenActive } from "../appState/whenActive";
import type { AlertFacility, ShowAlert } from "./contract";
import { showSoon } from "./showSoon";

export type { AlertButton, AlertOptions } from "./contract";

/** Neither system keeps a dialog that comes in the background: it is never seen, and no button is ever pressed. */
export const showAlertNow: ShowAlert = (...dialog) => whenActive(() => ToolkitAlert.alert(...dialog));

export const Alert: AlertFacility["Alert"] = { alert: showSoon(showAlertNow) };

/** The phone draws its own dialogs. */
export const AlertHost: AlertFacility["AlertHost"] = () => null;
