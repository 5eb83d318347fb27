import type { Device } from "@/model/device";
import type { DeviceCode } from "@/model/home";
import {
  OvraProvisioningFailureReason as Reason,
  OvraProvisioningState as HubState,
} from "@/model/ovraStatus";
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";
import type { SetupState } from "@/store/slices/setup";

import { type CloudAnswer, mayBeHub } from "../state/askCloud";

const AGAIN_AFTER = 1_000;
const RETRIES = 10;
const STALE_AFTER = 40_000;
const WIFI_LIMIT = 60_000;

interface KeysState {
  /** The overlay shows this text. There is no overlay while the hub waits for its touch. */
  status?: "Setting up Ovra" | "Ovra is connecting to the Wi-Fi network" | "Connecting to Internet";
  end?: "asking" | "completing" | "done";
  retryCount: number;
  /** The hub's status had stood for this long when the screen opened. */
  statusAge: number;
  isStale?: boolean;
  /** The hub may have its keys, and only the cloud can tell. */
  awaitsCloud?: boolean;
}

type Seen = Pick<SetupState, "connectedToOvra" | "ovraStatus" | "selectedNetwork" | "deviceCode"> & {
  newestStreamDevice?: Device;
};

export type KeysEvent = { type: "posted" | "left" | "failed" | "foregrounded" | "completed" } | CloudAnswer;

export type KeysEffect =
  | { type: "post"; ssid: string; password: string; deviceCode: DeviceCode }
  | { type: "leave" | "leaveAnyway" | "warn" | "askCloud" }
  | { type: "complete"; device: Device }
  | { type: "fail"; reason: number };

type Timer = "post" | "stale" | "wifi";
type Result = Outcome<KeysState, KeysEffect, Timer>;

const postAgain = startTimer("post", AGAIN_AFTER);
const awaitCloud = (state: KeysState, ...before: KeysEffect[]): Result => ({
  state: { ...state, awaitsCloud: true },
  effects: [...before, startTimer("wifi", WIFI_LIMIT)],
});

const fail = (state: KeysState, reason: number): Result => ({
  state: { ...state, end: "done" },
  effects: [stopTimers, { type: "fail", reason }],
});

const complete = (state: KeysState, device: Device): Result => ({
  state: { ...state, end: "completing" },
  effects: [stopTimers, { type: "complete", device }],
});

function post(state: KeysState, { ovraStatus, selectedNetwork, deviceCode }: Seen): Result {
  if (!ovraStatus || !selectedNetwork || !deviceCode) return { effects: [{ type: "warn" }] };
  const { ssid = "", password } = selectedNetwork;
  if (ovraStatus.state === HubState.WaitForPost)
    return {
      state: { ...state, status: state.status ?? "Setting up Ovra" },
      effects: [{ type: "post", ssid, password, deviceCode }],
    };
  return state.isStale ? awaitCloud(state, { type: "leaveAnyway" }) : { effects: [postAgain] };
}

function followHub(state: KeysState, { previous: { ovraStatus: before }, next }: Change<Seen>): Result {
  const now = next.ovraStatus;
  if (!before || !now) return { state };
  if (before.state === HubState.WaitForTouch && now.state === HubState.WaitForPost) return post(state, next);
  if (!before.deviceCode && now.deviceCode)
    return { state: { ...state, status: "Ovra is connecting to the Wi-Fi network" } };
  if (before.state === HubState.Joining && now.state === HubState.Connecting)
    return { state: { ...state, status: "Connecting to Internet" } };
  return before.state > HubState.Idle && now.state === HubState.Idle ? fail(state, now.reason) : { state };
}

function react(state: KeysState, change: Change<Seen>): Result {
  const { previous, next } = change;
  const device = next.newestStreamDevice;
  if (device && device !== previous.newestStreamDevice && mayBeHub(device, { mac: next.ovraStatus?.mac }))
    return complete(state, device);
  if (next.ovraStatus === previous.ovraStatus) return {};
  const followed = followHub({ ...state, isStale: false }, change);
  return { ...followed, effects: [startTimer("stale", STALE_AFTER), ...(followed.effects ?? [])] };
}

/** Hands the Wi-Fi keys and the device code to a hub over its access point, and waits for the cloud to confirm. */
export const keysFlow: Flow<KeysState, Seen, KeysEvent, KeysEffect, Timer> = {
  select({ setup, homeSetting: { newestStreamDevice } }) {
    const { connectedToOvra, ovraStatus, selectedNetwork, deviceCode } = setup;
    return { connectedToOvra, ovraStatus, selectedNetwork, deviceCode, newestStreamDevice };
  },

  step(state, event, change) {
    if (event.type === "completed") return { state: { ...state, end: "done" } };
    if (state.end === "completing" || state.end === "done") return {};
    if (event.type === "asked") {
      if (event.device) return complete(state, event.device);
      return state.end === "asking" ? fail(state, Reason.APP_REASON_TIMEOUT) : {};
    }
    if (state.end === "asking") return {};
    switch (event.type) {
      case "opened": {
        const first = change.next.ovraStatus?.state === HubState.WaitForPost ? post(state, change.next) : {};
        return {
          ...first,
          effects: [
            startTimer("stale", Math.max(0, STALE_AFTER - state.statusAge)),
            ...(first.effects ?? []),
          ],
        };
      }
      case "changed":
        return react(state, change);
      case "posted":
        return { effects: [{ type: "leave" }] };
      case "left":
        return awaitCloud(state);
      case "foregrounded":
        return state.awaitsCloud ? { effects: [{ type: "askCloud" }] } : {};
      case "failed":
        if (state.retryCount < RETRIES)
          return { state: { ...state, retryCount: state.retryCount + 1 }, effects: [postAgain] };
        // A hub closes its access point when it has its keys, and its answer may get lost with it.
        return change.next.connectedToOvra ? fail(state, Reason.APP_REASON_TIMEOUT) : awaitCloud(state);
      case "timer":
        if (event.name === "stale") return { state: { ...state, isStale: true } };
        if (event.name === "post") return post(state, change.next);
        return { state: { ...state, end: "asking" }, effects: [stopTimers, { type: "askCloud" }] };
      case "closed":
        return {};
    }
  },
};
