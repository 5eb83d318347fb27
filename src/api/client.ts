import { backgroundTask } from "@/platform/backgroundTask";
import { crashReporter } from "@/platform/crashReporter";
import { network, type NetworkState, type NetworkType } from "@/platform/network";
import { phone } from "@/platform/phone";

import { logFailure } from "./errors";
import { createClient, type RequestFailureReport } from "./http/createClient";
import { fetchTransport } from "./http/transport";
import { hub } from "./hub";
import * as operations from "./operations";
import { settings } from "./settings";

const TYPE_CODES: Record<NetworkType, number> = {
  unknown: 1,
  none: 2,
  cellular: 3,
  wifi: 4,
  bluetooth: 5,
  ethernet: 6,
  wimax: 7,
  vpn: 8,
  other: 9,
};

const netInfoStateTypeToCode = (type: string | undefined): number => TYPE_CODES[type as NetworkType] ?? -1;

let networkState: Partial<NetworkState> = {};
const keepNetworkState = (state: NetworkState) => {
  networkState = state;
};
network.subscribe(keepNetworkState);
network.fetch().then(keepNetworkState).catch(logFailure("no network state:"));

let captureTestUserError: (report: RequestFailureReport) => void = () => {};

/** Registers the listener for failed requests. `app/` uses it to report the failures of our own testers. */
export function onRequestFailure(capture: (report: RequestFailureReport) => void): void {
  captureTestUserError = capture;
}

const system = phone.os === "ios" ? "iOS" : "Android";
const userAgent = `Tavelo/${phone.appVersion}.${phone.buildNumber} (${phone.deviceId}; ${system} ${phone.osVersion})`;

/** Every request goes through this client, both to the cloud and to the web server of a hub in set-up. */
export const client = Object.assign(
  createClient(operations, {
    endpoint: settings.API_ENDPOINT,
    transport: fetchTransport,
    headers: { "User-Agent": userAgent, "X-Client-Type": phone.os },
    backgroundTask,
    crashReporter,
    networkState: () => ({ ...networkState, typeCode: netInfoStateTypeToCode(networkState.type) }),
    captureTestUserError: (report) => captureTestUserError(report),
  }),
  hub,
);
export type * from "./operations";
