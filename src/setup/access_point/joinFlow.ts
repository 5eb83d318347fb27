import { isWaitOvraProvisioningState } from "@/model/ovraStatus";
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";
import type { SetupState } from "@/store/slices/setup";

const READY_LIMIT = 30_000;
/** A phone may need some seconds until it sees itself on the access point. */
const SIGHT_LIMIT = 10_000;

export interface JoinState {
  /** In "asking" the user is asked for local-network access. After "expired" only the alert's button leads on. */
  step: "initial" | "joining" | "asking" | "scanning" | "waiting" | "expired";
  joinsInApp: boolean;
  isFocused: boolean;
  dontAskLocalNetowrkPrivacy?: boolean;
  /** Scans are counted, because a hub that got lost may leave one unanswered for minutes. */
  scans?: number;
}

type Seen = Pick<SetupState, "connectedToOvra" | "ovraStatus" | "networks">;

export type JoinEvent =
  | {
      type:
        | "startPressed"
        | "joined"
        | "gaveUp"
        | "localNetworkSettled"
        | "retry"
        | "focused"
        | "blurred"
        | "foregrounded";
    }
  | { type: "scanned" | "scanFailed"; scan: number };

export type JoinEffect =
  | {
      type: "join" | "bind" | "leave" | "askLocalNetwork" | "tellScanFailure" | "tellTimeout" | "openForm";
    }
  | { type: "scan"; scan: number }
  | { type: "select"; ssid: string };

type Timer = "ready" | "sight";
type Result = Outcome<JoinState, JoinEffect, Timer>;

const go = (
  state: JoinState,
  step: JoinState["step"],
  ...effects: NonNullable<Result["effects"]>
): Result => ({
  state: { ...state, step },
  effects,
});

function scan(state: JoinState): Result {
  const scans = (state.scans ?? 0) + 1;
  return go({ ...state, scans }, "scanning", { type: "scan", scan: scans }, startTimer("sight", SIGHT_LIMIT));
}

const loseHub = (state: JoinState): Result =>
  go(state, "initial", stopTimers, { type: "leave" }, { type: "tellScanFailure" });

/** Several events can ask for a scan. They are ignored while a scan runs or another screen is in front. */
function startScan(state: JoinState): Result {
  if (!state.isFocused || (state.step !== "initial" && state.step !== "joining")) return { state };
  return state.dontAskLocalNetowrkPrivacy ? scan(state) : go(state, "asking", { type: "askLocalNetwork" });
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
  if (!next.connectedToOvra)
    return state.step === "scanning" || state.step === "waiting"
      ? loseHub(state)
      : { effects: [{ type: "leave" }] };
  const started = startScan(state);
  return { ...started, effects: [{ type: "bind" }, ...(started.effects ?? [])] };
}

/** Brings the phone onto the hub's access point, has the hub list the networks around it, and waits until it is ready. */
export const joinFlow: Flow<JoinState, Seen, JoinEvent, JoinEffect, Timer> = {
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
      case "retry": {
        const again = { ...state, dontAskLocalNetowrkPrivacy: false };
        if (connectedToOvra) return startScan(again);
        return state.joinsInApp ? go(again, "joining", { type: "join" }) : { state: again };
      }
      case "localNetworkSettled":
        return scan({ ...state, dontAskLocalNetowrkPrivacy: true });
      case "scanned":
      case "scanFailed":
        if (state.step !== "scanning" || event.scan !== state.scans) return {};
        return event.type === "scanned"
          ? afterScan(state, change.next)
          : go(state, "initial", { type: "tellScanFailure" });
      case "timer":
        if (event.name === "ready") return go(state, "expired", { type: "tellTimeout" });
        // A hub that is lost before the phone has seen it changes nothing in the store.
        return state.step === "scanning" && !connectedToOvra ? loseHub(state) : {};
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
