/*
 * Toggles the automatic bath operation of a water heater, with run and alert supplied by the
 * calling screen.
 */
import { i18n } from "@/i18n";
import { hapticFeedback } from "@/ui/utils";

import { type EchonetAppliance, propertiesOf } from "../echonet/properties";
import { type EchonetCommand, setProperty } from "../echonet/useEchonetCycle";
import type { ScreenAlerts } from "../parts/useScreenAlerts";
import { StatusHelper } from "../shared/waterHeater";

/** Stops the filling of the bath at once, but starts it only after asking about the plug. */
export function toggleBathFilling(
  heater: EchonetAppliance,
  run: (command: EchonetCommand) => void,
  alert: ScreenAlerts["alert"],
): void {
  const send = (value: string) => run(setProperty(heater, "automatic_bath_operation", value));
  hapticFeedback("impactMedium");
  // The direction follows the properties of the heater that was passed in, so the caller must hand
  // over its current record.
  if (StatusHelper.isAutomaticBathOperationOn(propertiesOf(heater))) return send("auto_off");
  alert("", i18n.t('Have you plugged the bath?\nPressing "OK" will fill the bath with hot water.'), [
    {
      text: i18n.t("Cancel"),
      style: "cancel",
      // Cancelling sends no command and only confirms that nothing was started; "auto_on" leaves
      // solely through OK.
      onPress: () => alert("", i18n.t("Filling the bathtub with hot water was cancelled.")),
    },
    { text: i18n.t("OK"), onPress: () => send("auto_on") },
  ]);
}
