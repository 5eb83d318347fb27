/*
 * Controls a Sesame 5 lock with hub commands, whose results arrive after they have been sent. A
 * login runs on opening and on each return to the foreground, and its result is stored as first. A
 * tap then starts a lock or unlock, which is stored as operation while it runs and as latest once
 * it is done. Errors and timeouts lead back to a login when the user presses OK.
 */
import { useRef, useState } from "react";

import type { ControlProps } from "@/control/shared/controlStack";
import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import { i18n } from "@/i18n";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { useOnForeground } from "@/ui/hooks";

import { useOnOpen } from "../parts/useOnOpen";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { type HubResults, useHubCommand } from "../shared/hubCommand";
import { execBleMacroSesame5 } from "../state/bleMacroCommands";
import { ControlSmartLockView } from "./ControlSmartLockView";
import { type LockReports, statusOf } from "./lockState";

type Result = HubResults["sesame5"];

/** The lock reports every step of a command. Only the last one counts, or an error in any. */
const isOutcome = ({ error, metadata }: Result) => Boolean(error) || metadata?.phase === metadata?.max_phase;

export function ControlSesame5Screen({ appliance }: ControlProps<"BLE_SESAME5", "ControlSesame5">) {
  const { alert, apiAlert } = useScreenAlerts();
  const { run } = useHubCommand();
  const [lock, setLock] = useState<LockReports>({});
  // False from the start of a command until the view reports a finished animation. It is a ref
  // because no part of the picture depends on it.
  const takesTaps = useRef(false);

  /** After any trouble the lock's state is unknown, until a new login has told it. */
  function giveUp(message: string) {
    setLock({});
    alert("", message, [{ text: i18n.t("OK"), onPress: () => control("login") }], { cancelable: false });
  }

  function takeResult({ error, metadata, values }: Result) {
    if (error) return giveUp(i18n.t("Request failed: {{error_code}}", { error_code: error.code ?? "" }));
    const command = metadata?.control_type;
    const reported = values?.door_lock?.lock_state;
    // The new state follows from the command that finished, not from the reported lock_state.
    // Leaving operation out of the new object marks the command as over.
    if (command === "lock" || command === "unlock")
      setLock(({ first }) => ({ first, latest: command === "lock" ? "LOCKED" : "UNLOCKED" }));
    if (command !== "login") return;
    // A login is of no use without a lock state, so a missing one counts as trouble. Any value but
    // "locked" is taken as unlocked.
    if (reported === undefined) giveUp(i18n.t("Network Error"));
    else setLock({ first: reported === "locked" ? "LOCKED" : "UNLOCKED" });
  }

  function control(name: "login" | "lock" | "unlock") {
    takesTaps.current = false;
    // A login forgets all earlier reports, while lock and unlock keep them, so the known state
    // stays on show during the command.
    setLock((now) =>
      name === "login" ? {} : { ...now, operation: name === "lock" ? "unlock to lock" : "lock to unlock" },
    );
    run({
      kind: "sesame5",
      send: (trackingId) => execBleMacroSesame5(appliance.id, trackingId, name),
      isOutcome,
      // The screen starts logins by itself, so only lock and unlock are donated as shortcuts.
      onAccepted() {
        if (name !== "login")
          void logShortcutFailure(voiceShortcuts.donateSesame5(appliance, { name, label: i18n.t(name) }));
      },
      onResult: takeResult,
      onTimeout: () => giveUp(i18n.t("Request timed out")),
      // The login below takes this command's place.
      onReturn() {},
      // The new login waits for OK, so a lasting failure can't run through one attempt after
      // another by itself.
      onFailure(error) {
        setLock({});
        apiAlert(error, { onOKButtonPress: () => control("login") });
      },
    });
  }

  useOnOpen(() => control("login"));
  useOnForeground(() => control("login"));

  const tap = (name: "lock" | "unlock") => {
    // Both checks are needed: an animation that finishes during a command sets the ref again, and
    // then only operation holds back a second command.
    if (takesTaps.current && !lock.operation) control(name);
  };

  return (
    <ControlSmartLockView
      onAnimationFinish={() => (takesTaps.current = true)}
      onLockPressed={() => tap("lock")}
      onUnlockPressed={() => tap("unlock")}
      operation={lock.operation}
      status={statusOf(lock)}
    />
  );
}
