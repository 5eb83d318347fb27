import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useStore } from "react-redux";

import { client } from "@/api/client";
import { APIClientUnsuccessfulResponseError } from "@/api/errors";
import { i18n, type TextKey } from "@/i18n";
import { neverLeft } from "@/store/actions/failures";
import type { RootState } from "@/store/rootState";
import { useOnRecovery } from "@/ui/hooks";

import { useScreenAlerts } from "../parts/useScreenAlerts";
import { type Awaited, CommandWait } from "./CommandWait";
import type { EchonetAppliance, Properties } from "./properties";
import { ReadLoop } from "./ReadLoop";

interface Cycle {
  interval: number;
  /**
   * With this, a failed read shows an alert whose "OK" restarts the loop. Without it the loop ends silently, until the
   * network or the application comes back.
   */
  tellsFailedReads?: boolean;
  /** The loop restarts when this value changes. Until then it reads the appliances that it started with. */
  restartsWith?: unknown;
}

export interface EchonetCommand extends Awaited {
  send: () => Promise<unknown>;
  /** By default the wait goes on after a request without an answer, which may have been carried out all the same. */
  endsWithFailure?: boolean;
  /** The "OK" of a failed request's alert starts the read loop anew. */
  rereadsAfterFailure?: boolean;
  refusalMessage?: TextKey;
  timeoutMessage?: TextKey;
  onConfirmed?: (now: Properties) => void;
}

/** Any change of the property confirms the command, even a change to another value than the one sent. */
export const changeOf =
  (property: string): Awaited["isConfirmed"] =>
  (before, now) =>
    before[property] !== now[property];

/** Writes one property. The answer carries no value, so the confirmation comes with a later read. */
export const setProperty = ({ id }: EchonetAppliance, property: string, value: string): EchonetCommand => ({
  applianceId: id,
  send: () => client.SetEchonetlite(id, property, value),
  isConfirmed: changeOf(property),
  refusable: [property],
});

const read = ({ id, echonetlite }: EchonetAppliance) =>
  client.GetEchonetlite(id, Object.keys(echonetlite.get_properties ?? {}));

const isUndone = (error: unknown): boolean =>
  error instanceof APIClientUnsuccessfulResponseError || neverLeft(error);

/** Every ECHONET Lite screen uses this while it is open: it reads on a timer, and awaits one command at a time. */
export function useEchonetCycle(
  appliances: EchonetAppliance[],
  { interval, tellsFailedReads, restartsWith }: Cycle,
) {
  const store = useStore<RootState>();
  const { alert, apiAlert } = useScreenAlerts();
  const [isWaiting, setWaiting] = useState(false);
  const loop = useRef<ReadLoop>(undefined);
  const wait = useRef<CommandWait>(undefined);
  const reread = () => loop.current?.restart();

  const startReading = useEffectEvent(() => {
    loop.current = new ReadLoop({
      read: () => Promise.all(appliances.map(read)),
      interval,
      ...(tellsFailedReads
        ? { onFailure: (error) => apiAlert(error, { onOKButtonPress: reread }) }
        : // Only a read can show that a command was carried out.
          { isNeeded: () => wait.current?.isRunning ?? false }),
    });
    loop.current.restart();
  });
  useEffect(() => {
    startReading();
    return () => loop.current?.close();
  }, [restartsWith]);
  useEffect(() => () => wait.current?.cancel(), []);
  useOnRecovery(() => {
    if (!tellsFailedReads) reread();
  });

  function fail(title: TextKey, message?: TextKey) {
    setWaiting(false);
    alert(i18n.t(title), message && i18n.t(message));
  }

  function run(command: EchonetCommand) {
    if (wait.current?.isRunning) return;
    const own = new CommandWait(store, command, {
      onConfirmed(now) {
        setWaiting(false);
        command.onConfirmed?.(now);
      },
      onRefused: () => fail("Operation failed", command.refusalMessage),
      onTimeout: () => fail("Response Timeout", command.timeoutMessage),
    });
    wait.current = own;
    setWaiting(true);
    // The confirmation may need a read, and an earlier read may have ended the loop.
    const lookForOutcome = () => loop.current?.resume();
    command.send().then(lookForOutcome, (error: unknown) => {
      if (!command.endsWithFailure && !isUndone(error)) lookForOutcome();
      else if (own.isRunning) {
        own.cancel();
        setWaiting(false);
      }
      apiAlert(error, { onOKButtonPress: command.rereadsAfterFailure ? reread : undefined });
    });
  }

  return { run, isWaiting };
}
