import { type ReactNode, useEffect } from "react";

import { StreamConnectionState, TaveloStream } from "@/api/stream";
import { appState } from "@/platform/appState";
import { network, type NetworkState } from "@/platform/network";
import { Actions } from "@/store/action";
import { useAppSelector } from "@/store/hooks";
import { store } from "@/store/store";
import { useOnChange } from "@/ui/hooks/useOnChange";

import { handleEvent } from "./handleEvent";

let client: TaveloStream | undefined;

function stop(): void {
  client?.stop();
  client = undefined;
}

function start(): void {
  const { auth, stream } = store.getState();
  if (!auth.accessToken) return;
  stop();
  const started = new TaveloStream(auth.accessToken, (event) => {
    // A phone can still deliver events that were in flight when the stream was stopped, even after a logout.
    if (client === started) handleEvent(event);
  });
  started.backoffEnabled = stream.backoffEnabled;
  started.onOpened = () => {
    if (client === started) store.dispatch(Actions.StreamOpened());
  };
  client = started;
  started.start();
}

/**
 * Reconnects when the network changes, because the old connection may be dead without having closed. A closed
 * stream also skips its back-off once the network is up.
 */
function followNetwork(): () => void {
  let last: NetworkState | undefined;
  void network.fetch().then((state) => (last ??= state));
  return network.subscribe((now) => {
    const hasChanged = last !== undefined && (last.type !== now.type || last.isConnected !== now.isConnected);
    last = now;
    if (now.isConnected && client && (hasChanged || client.state !== StreamConnectionState.Opened)) start();
  });
}

/**
 * Keeps the event stream open while a user is logged in and the application is in the foreground. Every start
 * makes a new connection.
 */
export function StreamSubscriber({ children }: { children: ReactNode }) {
  const accessToken = useAppSelector(({ auth }) => auth.accessToken);
  const connectedToOvra = useAppSelector(({ setup }) => setup.connectedToOvra);
  const backoffEnabled = useAppSelector(({ stream }) => stream.backoffEnabled);

  useEffect(() => {
    if (accessToken) start();
    return stop;
  }, [accessToken]);

  // The cloud can't be reached through a hub's own access point.
  useOnChange(connectedToOvra, (connected) => (connected ? stop() : start()));

  useOnChange(backoffEnabled, (enabled) => {
    if (client) client.backoffEnabled = enabled;
  });

  useEffect(() => {
    let last = appState.current();
    return appState.subscribe((state) => {
      if (last !== "active" && state === "active") start();
      if (last === "active" && state !== "active") stop();
      last = state;
    });
  }, []);

  useEffect(() => followNetwork(), []);

  return children;
}
