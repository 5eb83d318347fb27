import { useEffect, useRef } from "react";
import { useStore } from "react-redux";

import { logFailure } from "@/api/errors";
import type { Device } from "@/model/device";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { messageOf } from "@/store/actions/failures";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { tell } from "@/ui/dialogs";
import { useOnChange } from "@/ui/hooks";

import { detectEchonetLiteAppliance, scanEchonetLiteAppliance } from "../state/echonetLite";
import { isSearchOver } from "./candidates";

/** Whenever the screen comes to the front, the hub scans the network and the cloud identifies what it finds. */
export function useNetworkScan(hub: Device) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const connections = useAppSelector(({ stream }) => stream.connections);
  const nextIp = useRef<string>(undefined);
  const scannedIp = useRef<string>(undefined);

  // Responses come in bursts, and a render would only see the last one of a burst.
  useEffect(() => {
    let handled = store.getState().stream.lastScanResponse;
    return store.subscribe(() => {
      const response = store.getState().stream.lastScanResponse;
      if (!response || response === handled) return;
      handled = response;
      dispatch(detectEchonetLiteAppliance(response, hub)).catch(
        logFailure("the found node was not identified:"),
      );
    });
  }, [store, dispatch, hub]);

  const scan = () => {
    scannedIp.current = nextIp.current;
    nextIp.current = undefined;
    return dispatch(scanEchonetLiteAppliance(hub, scannedIp.current));
  };
  const tellFailure = (failure: unknown) => tell(messageOf(failure), () => leaveOnce(navigation));
  const { reload, hasFailed } = useLoad(scan, { onFocus: "always", onFailure: tellFailure });
  // A scan that is still being asked for stands in for the next one, but never for that of a typed address.
  useEffect(
    () => navigation.addListener("focus", () => void (nextIp.current !== undefined && reload())),
    [navigation, reload],
  );
  // The hub doesn't repeat what it has told while the event stream was closed.
  useOnChange(connections, () => {
    if (hasFailed || !navigation.isFocused() || isSearchOver(store.getState().addAppliance)) return;
    nextIp.current = scannedIp.current;
    void reload();
  });

  return { limitNextScanTo: (ip: string) => void (nextIp.current = ip) };
}
