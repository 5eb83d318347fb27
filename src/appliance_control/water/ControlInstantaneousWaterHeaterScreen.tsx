/*
 * Connects a gas water heater to its view: it reads the properties, sends the commands and shows
 * the alerts, while the view only draws and reports presses. Both buttons end in run of
 * useEchonetCycle, whose isWaiting shows the overlay. Filling the bath is left to
 * toggleBathFilling, which receives run and alert from here.
 */
import type { ControlProps } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { LoadingOverlay } from "@/ui/sheets";
import { hapticFeedback } from "@/ui/utils";

import { propertiesOf } from "../echonet/properties";
import { setProperty, useEchonetCycle } from "../echonet/useEchonetCycle";
import { useOnOpen } from "../parts/useOnOpen";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { StatusHelper } from "../shared/waterHeater";
import { ControlInstantaneousWaterHeaterView } from "./ControlInstantaneousWaterHeaterView";
import { toggleBathFilling } from "./fillBath";

type Props = ControlProps<"EL_INSTANTANEOUS_WATER_HEATER", "ControlInstantaneousWaterHeater">;

export function ControlInstantaneousWaterHeaterScreen({ appliance }: Props) {
  const { alert } = useScreenAlerts();
  const { run, isWaiting } = useEchonetCycle([appliance], { interval: 10_000 });
  const state = propertiesOf(appliance);

  useOnOpen(() => {
    // The hint about the remote control appears only if the heater reports that its power is off.
    if (!StatusHelper.isPowerOff(state)) return;
    alert(
      i18n.t("Check the power supply"),
      i18n.t("To operate the gas water heater from Ovra E, turn on the wall-mounted remote control."),
    );
  });

  const toggleReheating = () => {
    // While the automatic bath operation is on, a press ends here, without a vibration or a
    // command.
    if (StatusHelper.isAutomaticBathOperationOn(state)) return;
    hapticFeedback("impactMedium");
    // The command is the opposite of the reported state, so a heater that is reheating gets
    // "not_reheating".
    const value = StatusHelper.isReheating(state) ? "not_reheating" : "reheating";
    run(setProperty(appliance, "target_bath_additional_boilup_operation", value));
  };

  return (
    <>
      <LoadingOverlay visible={isWaiting} />
      <ControlInstantaneousWaterHeaterView
        onFillBathButtonPressed={() => toggleBathFilling(appliance, run, alert)}
        onReheatingButtonPressed={toggleReheating}
        state={state}
      />
    </>
  );
}
