/*
 * Runs the Qrio lock's screen around the state machine in qrioFlow. Taps, finished animations and
 * the return to the foreground go to the flow as events. The flow answers with effects, which
 * perform carries out as requests, store clearings or alerts, and their results go back as further
 * events. Decisions about the lock thus belong in the flow, not here.
 */
import { client } from "@/api/client";
import type { ControlProps } from "@/control/shared/controlStack";
import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import { i18n, type TextKey } from "@/i18n";
import { closeFlow } from "@/navigation/go";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { useFlow } from "@/store/flow";
import { useAppDispatch } from "@/store/hooks";
import { useOnForeground } from "@/ui/hooks";

import { useScreenAlerts } from "../parts/useScreenAlerts";
import { qrioClearControlRes, qrioClearReadLogRes, qrioInit } from "../state";
import { ControlSmartLockView } from "./ControlSmartLockView";
import { statusOf } from "./lockState";
import { type QrioCommand, type QrioEffect, type QrioEvent, qrioFlow, type QrioTrouble } from "./qrioFlow";

/**
 * Holds the action creators themselves, so that perform makes a new action each time. The keys are
 * the values that a clear effect can name.
 */
const CLEARINGS = { all: qrioInit, result: qrioClearControlRes, notice: qrioClearReadLogRes };

type Send = (event: QrioEvent) => void;

export function ControlQrioScreen({ appliance, navigation }: ControlProps<"QRIO_LOCK", "ControlQrio">) {
  const dispatch = useAppDispatch();
  const { alert, apiAlert } = useScreenAlerts();
  const leave = () => closeFlow(navigation);
  // Serves failed readings as well as failures that the flow passes on. Pressing OK closes the
  // control flow.
  const handleError = (error: unknown) =>
    apiAlert(error, { title: i18n.t("Operation failed"), onOKButtonPress: leave });

  // The troubles differ in what follows: noState and relink leave the screen, timeout reads again,
  // and staleKey only informs.
  function tell(trouble: QrioTrouble, send: Send) {
    // The alert isn't cancelable, because closing it in another way would skip onPress, and with
    // it the new reading or the leaving.
    const insist = (message: TextKey, onPress: () => void) =>
      alert("", i18n.t(message), [{ text: i18n.t("OK"), onPress }], { cancelable: false });
    if (trouble === "noState") apiAlert(undefined, { onOKButtonPress: leave });
    if (trouble === "timeout") insist("Request timed out", () => send({ type: "readAgain" }));
    if (trouble === "relink")
      insist(
        "Qrio Lock account invalid. Please re-link your Qrio Lock account to add a new Qrio Lock.",
        leave,
      );
    if (trouble === "staleKey")
      alert("", i18n.t("Request failed. Please control Qrio Lock from Qrio Lock App once and try again."));
  }

  // Both handlers go into a single then, so an error thrown after a successful request isn't
  // mistaken for a command that wasn't accepted.
  const control = (command: QrioCommand, send: Send) =>
    client.ControlQrio(appliance.id, command).then(
      () => {
        const label = i18n.t(command === "close" ? "lock" : "unlock");
        // Nothing waits for the donation, so the flow hears of the accepted command at once.
        void logShortcutFailure(voiceShortcuts.donateQrioLock(appliance, { name: command, label }));
        send({ type: "accepted" });
      },
      (error: unknown) => send({ type: "notAccepted", error }),
    );

  function perform(effect: QrioEffect, send: Send) {
    switch (effect.type) {
      // The number of the reading travels back with the answer, so the flow can match the two. A
      // missing status becomes an empty object. A failed request sends no event; it ends in an
      // alert that leaves the screen.
      case "read":
        return client
          .GetQrioStatus(appliance.id)
          .then(
            ({ status }) => send({ type: "read", reading: effect.reading, status: status ?? {} }),
            handleError,
          );
      case "send":
        return control(effect.command, send);
      case "clear":
        return dispatch(CLEARINGS[effect.what]());
      case "tell":
        return tell(effect.trouble, send);
      case "tellFailure":
        return handleError(effect.error);
      case "tellCode":
        return alert("", i18n.t("Request failed: {{error_code}}", { error_code: effect.code }));
    }
  }

  const [lock, send] = useFlow(qrioFlow, { applianceId: appliance.id, reading: 0 }, perform);
  useOnForeground(() => send({ type: "foreground" }));

  return (
    <ControlSmartLockView
      onAnimationFinish={() => send({ type: "animationFinished" })}
      onLockPressed={() => send({ type: "tapped", command: "close" })}
      onUnlockPressed={() => send({ type: "tapped", command: "open" })}
      operation={lock.operation}
      status={statusOf(lock)}
    />
  );
}
