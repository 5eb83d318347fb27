import { useEffect, useRef } from "react";
import { useStore } from "react-redux";

import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { leaveOnce, useScreenNavigation } from "@/navigation/go";
import { type RootState, useAppDispatch } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { tell } from "@/ui/dialogs";

import { detectEchonetLiteAppliance, scanEchonetLiteAppliance } from "../state/echonetLite";

/** Whenever the screen comes to the front, the hub scans the network and the cloud identifies what it finds. */
export function useNetworkScan(hub: Device) {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const nextIp = useRef<string>(undefined);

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
    const ip = nextIp.current;
    nextIp.current = undefined;
    return dispatch(scanEchonetLiteAppliance(hub, ip));
  };
  const tellFailure = (failure: unknown) =>
    tell((failure instanceof Error && failure.message) || i18n.t("Network Error"), () =>
      leaveOnce(navigation),
    );
  const { reload } = useLoad(scan, { onFocus: "always", onFailure: tellFailure });
  // A scan that is still being asked for stands in for the next one, but never for that of a typed address.
  useEffect(
    () => navigation.addListener("focus", () => void (nextIp.current !== undefined && reload())),
    [navigation, reload],
  );

  return { limitNextScanTo: (ip: string) => void (nextIp.current = ip) };
}
