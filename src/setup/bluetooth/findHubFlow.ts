import {
  blufiConnectingErrorMsg,
  deviceDisplayNameFromStatus,
  filterSetupEnableDevice,
} from "@/blufi/shared";
import { BlufiStateOnErrorReason } from "@/blufi/state/codes";
import { i18n } from "@/i18n";
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";
import { type BlufiState, BlufiStateCondition } from "@/store/slices/blufi";
import { OvraESetupConnectingStep as Step } from "@/store/slices/setup";
import type { Words } from "@/ui/dialogs";

const CONNECT_LIMIT = 60_000;

export interface Failure extends Words {
  message: string;
  help?: "timeout" | "notFound" | "settings";
}

interface FindState {
  /** Until the flow has begun, the step in the store is left over from an earlier set-up. */
  hasBegun: boolean;
  failure?: Failure;
}

type Seen = BlufiState & { step: Step };

type FindEvent = { type: "focused" } | { type: "tryAgain" };

export type FindEffect =
  | { type: "search" }
  | { type: "connect"; id: string }
  | { type: "askStatus" }
  | { type: "askNetworks"; displayName: string }
  | { type: "found" }
  | { type: "fail"; failure: Failure }
  | { type: "letGo"; id?: string };

type Result = Outcome<FindState, FindEffect, "connect">;

const SEARCH: Result = { state: { hasBegun: true }, effects: [stopTimers, { type: "search" }] };

const fail = (failure: Failure): Result => ({
  state: { hasBegun: true, failure },
  effects: [stopTimers, { type: "fail", failure }],
});

function afterScan({ peripherals, connectPeripheralID }: Seen): Result {
  const [first] = filterSetupEnableDevice(peripherals);
  if (first) return connectPeripheralID ? {} : { effects: [{ type: "connect", id: first.id }] };
  const message = i18n.t(
    "Device could not be detected. Please make sure you have selected the correct model; if the LED light is not blinking yellow, please perform a reset",
  );
  return fail({ message, help: "notFound" });
}

function react({ previous, next }: Change<Seen>): Result {
  const became = (condition: BlufiStateCondition) =>
    next.condition === condition && previous.condition !== condition;
  if (became(BlufiStateCondition.OnError)) {
    const { title, msgWithErrorCode } = blufiConnectingErrorMsg(next.status, next.errorReason);
    const isRefused = next.errorReason === BlufiStateOnErrorReason.BluetoothNotAllowed;
    return fail({ title, message: msgWithErrorCode, help: isRefused ? "settings" : undefined });
  }
  switch (next.step) {
    case Step.Scanning:
      return previous.scanning && !next.scanning ? afterScan(next) : {};
    case Step.Connecting:
      return became(BlufiStateCondition.Connected) ? { effects: [{ type: "askStatus" }] } : {};
    case Step.GetStatus: {
      const displayName =
        next.status && next.status !== previous.status && deviceDisplayNameFromStatus(next.status);
      return displayName ? { effects: [{ type: "askNetworks", displayName }] } : {};
    }
    case Step.GetWiFiList:
      return previous.wifiScanning && !next.wifiScanning ? { effects: [stopTimers, { type: "found" }] } : {};
    default:
      return {};
  }
}

/** Scans, connects to the first hub that can be set up, and reads its status and the networks that it sees. */
export const findHubFlow: Flow<FindState, Seen, FindEvent, FindEffect, "connect"> = {
  select: ({ blufi, setup }) => ({ ...blufi, step: setup.ovraESetupConnectingStep }),

  step(state, event, change) {
    const { step, condition, connectPeripheralID } = change.next;
    switch (event.type) {
      case "opened":
      case "tryAgain":
        return SEARCH;
      case "focused":
        // The user has come back from a later screen, and the hub that was found is gone.
        return step === Step.Done && condition !== BlufiStateCondition.Connected ? SEARCH : {};
      case "changed":
        // The list of hubs sets this step, too, when the user picks another one.
        if (step === Step.Connecting && change.previous.step !== step)
          return { state: { hasBegun: true }, effects: [startTimer("connect", CONNECT_LIMIT)] };
        return state.failure ? {} : react(change);
      case "timer": {
        const message = i18n.t(
          "Bluetooth communication has failed, please set up Tavelo Ovra in the immediate vicinity",
        );
        return fail({ message, help: "timeout" });
      }
      case "closed":
        return { effects: [{ type: "letGo", id: connectPeripheralID }] };
    }
  },
};
