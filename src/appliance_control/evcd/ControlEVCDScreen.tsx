/*
 * Connects the EV charger's view with its commands. A press gives haptic feedback and starts a run
 * of the ECHONET cycle, whose isWaiting in turn makes the view busy. When the screen opens on a
 * charger that needs locking, an alert first asks the user to check the connector.
 */
import { client } from "@/api/client";
import type { ControlProps } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { hapticFeedback } from "@/ui/utils";

import { propertiesOf } from "../echonet/properties";
import { changeOf, useEchonetCycle } from "../echonet/useEchonetCycle";
import { useOnOpen } from "../parts/useOnOpen";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { CONNECTION, readCharger } from "./chargerRules";
import { ControlEVCD } from "./ControlEVCD";

const MODE = "operation_mode_setting";
const LOCK = "vehicle_connection_confirmation";

export function ControlEVCDScreen({ appliance }: ControlProps<"EL_EVCD", "ControlEVCD">) {
  const { alert } = useScreenAlerts();
  const { run, isWaiting } = useEchonetCycle([appliance], { interval: 3000 });

  useOnOpen(() => {
    if (!readCharger(propertiesOf(appliance)).needsLock) return;
    alert(
      i18n.t("Check connection"),
      i18n.t("Please check that your EV connector is connected, then press the 'Lock charger' button."),
    );
  });

  // The awaited property is the one whose change confirms the command, and it need not be the one
  // that is written: locking writes LOCK and unlocking writes MODE, but both wait for CONNECTION.
  function command(awaited: string, send: () => Promise<unknown>) {
    hapticFeedback("impactMedium");
    run({
      applianceId: appliance.id,
      send,
      isConfirmed: changeOf(awaited),
      refusable: [MODE, LOCK],
      endsWithFailure: true,
      rereadsAfterFailure: awaited === MODE,
      timeoutMessage: "Please check that your EV connector is connected, then try again.",
    });
  }
  // Returns a function that sends, so that nothing goes out before run calls it.
  const setMode = (mode: string) => () => client.SetGetEchonetlite(appliance.id, MODE, mode);
  const lock = () => client.SetEchonetlite(appliance.id, LOCK, "16");

  return (
    <ControlEVCD
      charger={appliance}
      onPressLock={() => command(CONNECTION, lock)}
      onPressMode={(mode) => command(MODE, setMode(mode))}
      onPressUnlock={() => command(CONNECTION, setMode("idle"))}
      waiting={isWaiting}
    />
  );
}
