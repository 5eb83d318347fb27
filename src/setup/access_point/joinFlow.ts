import { isWaitOvraProvisioningState } from "@/model/ovraStatus";
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";
import type { SetupState } from "@/store/slices/setup";

const READY_LIMIT = 30_000;

export interface JoinState {
  /** In "asking" the user is asked for local-network access. After "expired" only the alert's button leads on. */
  step: "initial" | "joining" | "asking" | "scanning" | "waiting" | "expired";
  joinsInApp: boolean;
  isFocused: boolean;
  dontAskLocalNetowrkPrivacy?: boolean;
}

type Seen = Pick<SetupState, "connectedToOvra" | "ovraStatus" | "networks">;

export type JoinEvent = {
  type:
    | "startPressed"
    | "joined"
    | "gaveUp"
    | "localNetworkSettled"
    | "scanned"
    | "scanFailed"
    | "retry"
    | "focused"
    | "blurred"
    | "foregrounded";
};

export type JoinEffect =
  | {
      type:
        | "join"
        | "bind"
        | "leave"
        | "askLocalNetwork"
        | "scan"
        | "tellScanFailure"
        | "tellTimeout"
        | "openForm";
    }
  | { type: "select"; ssid: string };

type Result = Outcome<JoinState, JoinEffect, "ready">;

const go = (
  state: JoinState,
  step: JoinState["step"],
  ...effects: NonNullable<Result["effects"]>
): Result => ({
  state: { ...state, step },
  effects,
});

/** Several events can ask for a scan. They are ignored while a scan runs or another screen is in front. */
function startScan(state: JoinState): Result {
  if (!state.isFocused || (state.step !== "initial" && state.step !== "joining")) return { state };
  if (state.dontAskLocalNetowrkPrivacy) return go(state, "scanning", { type: "scan" });
  return go(state, "asking", { type: "askLocalNetwork" });
}

const isReady = ({ ovraStatus }: Seen) =>
  ovraStatus !== undefined && isWaitOvraProvisioningState(ovraStatus.state);

function afterScan(state: JoinState, seen: Seen): Result {
  const [strongest] = [...seen.networks].sort((a, b) => b.rssi - a.rssi);
  if (!strongest) return go(state, "initial", { type: "tellScanFailure" });
  const select = { type: "select", ssid: strongest.ssid } as const;
  if (isReady(seen)) return go(state, "initial", select, { type: "openForm" });
  return go(state, "waiting", select, startTimer("ready", READY_LIMIT));
}

function react(state: JoinState, { previous, next }: Change<Seen>): Result {
  if (next.connectedToOvra === previous.connectedToOvra)
    return state.step === "waiting" && isReady(next)
      ? go(state, "initial", stopTimers, { type: "openForm" })
      : {};
  if (!next.connectedToOvra) return { effects: [{ type: "leave" }] };
  const scan = startScan(state);
  return { ...scan, effects: [{ type: "bind" }, ...(scan.effects ?? [])] };
}

/** Brings the phone onto the hub's access point, has the hub list the networks around it, and waits until it is ready. */
export const joinFlow: Flow<JoinState, Seen, JoinEvent, JoinEffect, "ready"> = {
  select: ({ setup: { connectedToOvra, ovraStatus, networks } }) => ({
    connectedToOvra,
    ovraStatus,
    networks,
  }),

  step(state, event, change) {
    const { connectedToOvra } = change.next;
    if (state.step === "expired") return {};
    switch (event.type) {
      case "startPressed":
        return state.step === "initial" ? go(state, "joining", { type: "join" }) : {};
      case "gaveUp":
        return state.step === "joining" || state.step === "asking" ? go(state, "initial") : {};
      case "joined":
        return startScan(state);
      case "retry":
        return startScan({ ...state, dontAskLocalNetowrkPrivacy: false });
      case "localNetworkSettled":
        return go({ ...state, dontAskLocalNetowrkPrivacy: true }, "scanning", { type: "scan" });
      case "scanned":
        return afterScan(state, change.next);
      case "scanFailed":
        return go(state, "initial", { type: "tellScanFailure" });
      case "timer":
        return go(state, "expired", { type: "tellTimeout" });
      case "focused": {
        const focused = { ...state, isFocused: true };
        return !state.joinsInApp && connectedToOvra ? startScan(focused) : { state: focused };
      }
      case "blurred":
        return { state: { ...state, isFocused: false } };
      case "foregrounded":
        return connectedToOvra ? startScan(state) : {};
      case "changed":
        return react(state, change);
      default:
        return {};
    }
  },
};
