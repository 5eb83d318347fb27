import {
  type AnalyticsEvent,
  errorCodeWithPrefix,
  errorEncounteredEventBlufiConnecting,
  errorEncounteredEventELScan,
  errorEncounteredEventELScanApp,
} from "@/api/analytics";
import { ELScanAppError } from "@/api/errors";
import { URLs } from "@/api/links";
import { StreamEventEchonetLiteScanErrorType as ScanErrorType } from "@/api/stream";
import { blufiConnectingErrorMsg } from "@/blufi/shared";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import type { EchonetLiteScanResponse } from "@/model/echonetLite";
import { isObject } from "@/model/json";
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";
import { BlufiStateCondition, type DetectApplianceAndScanResponse, type RootState } from "@/store/rootState";

import {
  errorBodyForScanError,
  meterError,
  type SetupError,
  SetupSmartMeterState as Stage,
} from "./setupStates";

interface MeterSetup {
  device: Device;
  stage: Stage;
  /** The id belongs to the command in flight; the progress of any other does not count. */
  trackingId?: string;
  /** Both kinds of time-out count here, and only a new connection starts again at 0. */
  retryCount: number;
  error?: SetupError;
}

export type MeterEvent =
  | { type: "submitted" }
  | { type: "sent"; trackingId: string }
  | { type: "identified"; candidate: DetectApplianceAndScanResponse | undefined }
  | { type: "notIdentified"; message: string }
  | { type: "aborted" }
  | { type: "tryAgain" };

export type MeterEffect =
  | { type: "searchHub" }
  | { type: "stopSearch" }
  | { type: "tellHubNotFound" }
  | { type: "connect"; peripheralId: string }
  | { type: "disconnect"; peripheralId: string }
  | { type: "sendScan" }
  | { type: "identify"; scanResponse: EchonetLiteScanResponse }
  | { type: "confirm"; candidate: DetectApplianceAndScanResponse }
  | { type: "log"; event: AnalyticsEvent };

const select = ({ blufi, stream, addAppliance }: RootState) => ({
  condition: blufi.condition,
  errorReason: blufi.errorReason,
  status: blufi.status,
  scanning: blufi.scanning,
  peripherals: blufi.peripherals,
  connectPeripheralID: blufi.connectPeripheralID,
  connections: stream.connections,
  scanResponse: stream.lastScanResponse,
  scanError: stream.lastScanError,
  progress: addAppliance.elScanProgress,
});

export type Seen = ReturnType<typeof select>;
type Result = Outcome<MeterSetup, MeterEffect, "scan">;

const SCAN_TIMEOUT = 40_000;
const MOST_RETRIES = 5;

/** Analytics records failures of this set-up under these names. */
export const errorPlace = (device: Device) => ["setup_smartmeter", "SetupSmartMeter", device] as const;

const enter = ({ device, retryCount }: MeterSetup, stage: Stage): MeterSetup => ({
  device,
  retryCount,
  stage,
});

const disconnect = ({ connectPeripheralID: peripheralId }: Seen): MeterEffect[] =>
  peripheralId ? [{ type: "disconnect", peripheralId }] : [];

const sendScan = (setup: MeterSetup, retryCount: number): Result => ({
  state: { ...enter(setup, Stage.ScanningSmartmeter), retryCount },
  effects: [stopTimers, { type: "sendScan" }],
});

const fail = (setup: MeterSetup, error: SetupError): MeterSetup => ({ ...enter(setup, Stage.Error), error });

const giveUp = (setup: MeterSetup, seen: Seen, error: SetupError, event: AnalyticsEvent): Result => ({
  state: fail(setup, error),
  effects: [...disconnect(seen), stopTimers, { type: "log", event }],
});

function onTimeout(setup: MeterSetup, seen: Seen): Result {
  if (setup.retryCount < MOST_RETRIES) return sendScan(setup, setup.retryCount + 1);
  const code = ELScanAppError.FW_MISSING_SCAN_FOUND;
  const body = i18n.t("Communication with the device failed. Please try again.");
  const error = meterError(body, errorCodeWithPrefix(code, "echonetlite_scan_app"));
  return giveUp(setup, seen, error, errorEncounteredEventELScanApp(code, ...errorPlace(setup.device)));
}

/** The condition stays at OnError between two attempts, but each search for the hub clears the reason. */
function onBlufiFailure(setup: MeterSetup, { previous, next }: Change<Seen>): Result | undefined {
  const { condition, errorReason, status } = next;
  const hasNewReason = errorReason !== undefined && errorReason !== previous.errorReason;
  if (condition !== BlufiStateCondition.OnError || (condition === previous.condition && !hasNewReason))
    return;
  const { title, msg, errorCode } = blufiConnectingErrorMsg(status, errorReason);
  const event = errorEncounteredEventBlufiConnecting(errorReason, ...errorPlace(setup.device));
  return giveUp(setup, next, { title, body: msg, errorCode, link: URLs.ErrorCode }, event);
}

function onScanError(setup: MeterSetup, { previous, next }: Change<Seen>): Result | undefined {
  const { scanError } = next;
  if (scanError === previous.scanError || scanError?.device.id !== setup.device.id) return;
  const { type = ScanErrorType.Cancel } = scanError.error;
  if (type === ScanErrorType.Timeout && setup.retryCount < MOST_RETRIES) {
    return setup.stage === Stage.ScanningSmartmeter ? sendScan(setup, setup.retryCount + 1) : undefined;
  }
  const error = meterError(errorBodyForScanError(type), errorCodeWithPrefix(type, "echonetlite_scan"));
  return giveUp(setup, next, error, errorEncounteredEventELScan(type, ...errorPlace(setup.device)));
}

function onHubSearchEnded(setup: MeterSetup, { previous, next }: Change<Seen>): Result {
  const [first] = next.peripherals;
  if (first && previous.connectPeripheralID) return {};
  if (first) {
    return {
      state: enter(setup, Stage.ConnectingTargetOvraE),
      effects: [{ type: "connect", peripheralId: first.id }],
    };
  }
  const event = errorEncounteredEventBlufiConnecting("not_found", ...errorPlace(setup.device));
  return {
    state: enter(setup, Stage.WaitIdAndPassword),
    effects: [{ type: "log", event }, { type: "tellHubNotFound" }],
  };
}

/** A response need not name its hub. */
const isFrom = (hub: Device, { device }: EchonetLiteScanResponse): boolean =>
  !isObject(device) || device.id === hub.id;

function whileScanning(setup: MeterSetup, { previous, next }: Change<Seen>): Result {
  const { scanResponse } = next;
  if (scanResponse && scanResponse !== previous.scanResponse && isFrom(setup.device, scanResponse)) {
    return {
      state: { ...setup, stage: Stage.DetectingSmartMeter },
      effects: [stopTimers, ...disconnect(next), { type: "identify", scanResponse }],
    };
  }
  // The hub may have told its result while the event stream was closed.
  if (next.connections !== previous.connections) return sendScan(setup, setup.retryCount);
  if (setup.trackingId === undefined) return {};
  const [before, now] = [previous.progress[setup.trackingId]?.event, next.progress[setup.trackingId]?.event];
  if (before === now) return {};
  // The timer only guards the hub's first step, in which its firmware can get stuck.
  if (before === undefined && now === "scan_start") return { effects: [startTimer("scan", SCAN_TIMEOUT)] };
  return { effects: [stopTimers] };
}

function onChange(setup: MeterSetup, change: Change<Seen>): Result {
  const { previous, next } = change;
  const failure = onBlufiFailure(setup, change) ?? onScanError(setup, change);
  if (failure) return failure;
  if (setup.stage === Stage.ScanningOvraE && previous.scanning && !next.scanning)
    return onHubSearchEnded(setup, change);
  const hasConnected =
    next.condition === BlufiStateCondition.Connected && previous.condition !== next.condition;
  if (setup.stage === Stage.ConnectingTargetOvraE && hasConnected) return sendScan(setup, 0);
  return setup.stage === Stage.ScanningSmartmeter ? whileScanning(setup, change) : {};
}

function onIdentified(setup: MeterSetup, candidate: DetectApplianceAndScanResponse | undefined): Result {
  if (candidate?.detectResponse.isSupported()) {
    return { state: enter(setup, Stage.DetectedSmartMeter), effects: [{ type: "confirm", candidate }] };
  }
  const body = i18n.t(
    "It appears that there is a problem with your smart meter. Please check with your power transmission and distribution provider.",
  );
  return { state: fail(setup, { ...meterError(body), link: URLs.NotSupportedSmartMeter }) };
}

/** Once the Route B pair is submitted, this flow finds the hub, connects, and lets it search for the meter. */
export const smartMeterFlow: Flow<MeterSetup, Seen, MeterEvent, MeterEffect, "scan"> = {
  select,
  step(setup, event, change) {
    const isDetecting = setup.stage === Stage.DetectingSmartMeter;
    switch (event.type) {
      case "opened":
        return {};
      case "changed":
        return onChange(setup, change);
      case "timer":
        return onTimeout(setup, change.next);
      case "submitted":
        return { state: enter(setup, Stage.ScanningOvraE), effects: [{ type: "searchHub" }] };
      case "sent":
        return { state: { ...setup, trackingId: event.trackingId } };
      case "identified":
        return isDetecting ? onIdentified(setup, event.candidate) : {};
      case "notIdentified":
        return isDetecting ? { state: fail(setup, meterError(event.message)) } : {};
      case "tryAgain":
        return { state: enter(setup, Stage.WaitIdAndPassword) };
      case "aborted":
      case "closed":
        return {
          state: enter(setup, Stage.WaitIdAndPassword),
          effects: [{ type: "stopSearch" }, ...disconnect(change.next), stopTimers],
        };
    }
  },
};
