import { errorCodeWithPrefix } from "@/api/analytics/errorCodes";
import { blufiConnectingErrorMsg, blufiRegisteringErrorMsg } from "@/blufi/shared";
import { DeviceCodeResponse as Reply, NetworkStatus } from "@/blufi/state/codes";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { type Change, type Flow, type Outcome, startTimer, stopTimers } from "@/store/flow";
import { type BlufiState, BlufiStateCondition, FotaStep } from "@/store/slices/blufi";
import type { SetupState } from "@/store/slices/setup";
import type { Words } from "@/ui/dialogs";

import { type CloudAnswer, type HubIdentity, mayBeHub } from "../state/askCloud";

const PAUSE = 200;
const STATUS_EVERY = 5_000;
const STATUS_REQUESTS = 5;
const REGISTRATION_LIMIT = 30_000;
const RESEND_AFTER = 5_000;

const PASSING: number[] = [
  Reply.CMD_DEVICE_CODE_NO_WIFI,
  Reply.CMD_DEVICE_CODE_TIMEOUT,
  Reply.CMD_DEVICE_CODE_FAILED_GEN_TOKEN,
];
const FINAL: number[] = [
  Reply.CMD_DEVICE_CODE_QUEUE_IS_FULL,
  Reply.CMD_DEVICE_CODE_INVALID_DATA,
  Reply.CMD_DEVICE_CODE_NOMEM,
];

interface ProvisionState {
  step: "joining" | "updating" | "registering" | "asking" | "completing" | "ended";
  hub?: HubIdentity;
  skipWiFiWaiting?: boolean;
  /** The hub was asked for its status so many times since it got its network. */
  requests?: number;
  /** The set-up is complete when the hub has accepted its code and the cloud has reported a device, in either order. */
  isAccepted?: boolean;
  device?: Device;
  lastDeviceCodeResponse?: number;
  /** These words are held back until the cloud has been asked. */
  words?: Words;
}

type Seen = Pick<BlufiState, "condition" | "errorReason" | "status" | "fota" | "deviceCodeResponse"> &
  Pick<SetupState, "selectedNetwork" | "deviceCode" | "deviceDisplayName"> & { newestStreamDevice?: Device };

export type ProvisionEvent =
  | CloudAnswer
  | { type: "foregrounded" }
  | { type: "codeCreated" }
  | { type: "codeFailed"; error: unknown }
  | { type: "completed" };

export type ProvisionEffect =
  | { type: "forgetUpdate" }
  | { type: "sendNetwork"; ssid?: string; password: string }
  | { type: "askStatus" }
  | { type: "createCode" }
  | { type: "sendCode"; code?: string }
  | { type: "askCloud" }
  | { type: "complete"; device: Device }
  | { type: "fail"; words: Words }
  | { type: "tellAPIFailure"; error: unknown };

type Timer = "network" | "status" | "resend" | "registration";
type Result = Outcome<ProvisionState, ProvisionEffect, Timer>;

const end = (effect: ProvisionEffect): Result => ({
  state: { step: "ended" },
  effects: [stopTimers, effect],
});
const fail = (message: string, title?: string) => end({ type: "fail", words: { title, message } });

/** A hub that has its code may register without a word to the phone. */
const failUnlessRegistered = (words: Words): Result => ({
  state: { step: "asking", words },
  effects: [stopTimers, { type: "askCloud" }],
});

const complete = (device: Device): Result => ({
  state: { step: "completing" },
  effects: [stopTimers, { type: "complete", device }],
});

function connectionErrorOf({ condition, status, errorReason }: Seen): Words | undefined {
  if (condition !== BlufiStateCondition.OnError) return undefined;
  const { title, msgWithErrorCode } = blufiConnectingErrorMsg(status, errorReason);
  return { title, message: msgWithErrorCode };
}

function open(state: ProvisionState, seen: Seen): Result {
  // The form before this screen doesn't report Bluetooth failures, so one may already be in the store.
  const error = connectionErrorOf(seen);
  if (error) return end({ type: "fail", words: error });
  if (state.skipWiFiWaiting)
    return { state: { ...state, step: "updating" }, effects: [{ type: "forgetUpdate" }] };
  return { effects: [{ type: "forgetUpdate" }, startTimer("network", PAUSE)] };
}

function register(state: ProvisionState, { previous, next }: Change<Seen>): Result {
  const reply = next.deviceCodeResponse === previous.deviceCodeResponse ? undefined : next.deviceCodeResponse;
  if (reply !== undefined && FINAL.includes(reply))
    return fail(blufiRegisteringErrorMsg(next.deviceDisplayName, reply));
  if (reply === Reply.CMD_DEVICE_CODE_DEVICE_TOKEN_WAS_ALREADY_GOT)
    return failUnlessRegistered({ message: blufiRegisteringErrorMsg(next.deviceDisplayName, reply) });
  if (reply !== undefined && PASSING.includes(reply))
    return {
      state: { ...state, lastDeviceCodeResponse: reply },
      effects: [startTimer("resend", RESEND_AFTER)],
    };
  // A hub that has got its code registers without the phone, so a lost connection leaves the last word to the cloud.
  const words = connectionErrorOf(next) ?? state.words;
  const isAccepted = state.isAccepted || reply === Reply.CMD_DEVICE_CODE_OK || words !== undefined;
  const newest = next.newestStreamDevice;
  const isNews = newest && newest !== previous.newestStreamDevice && mayBeHub(newest, state.hub);
  const device = isNews ? newest : state.device;
  if (isAccepted && device) return complete(device);
  return { state: { ...state, words, isAccepted, device } };
}

function react(state: ProvisionState, change: Change<Seen>): Result {
  const { previous, next } = change;
  if (state.step === "registering") return register(state, change);
  const error = connectionErrorOf(next);
  if (error) return end({ type: "fail", words: error });
  if (next.fota.err && next.fota.err !== previous.fota.err) return fail(next.fota.err);
  if (state.step === "updating") {
    const isUpToDate = next.fota.step === FotaStep.Complete && previous.fota.step !== FotaStep.Complete;
    return isUpToDate ? { effects: [{ type: "createCode" }] } : {};
  }
  const isOnWifi = ({ status }: Seen) => status?.network === NetworkStatus.WIFI_CONNECTED;
  // The hub may have been on the Wi-Fi before. A status that was asked for since tells of the new network.
  const isNews = state.requests ? next.status !== previous.status : !isOnWifi(previous);
  return isOnWifi(next) && isNews ? { state: { ...state, step: "updating" }, effects: [stopTimers] } : {};
}

function onTimer(name: Timer, state: ProvisionState, seen: Seen): Result {
  const { requests = 0, lastDeviceCodeResponse: reply } = state;
  const askAgain = startTimer("status", STATUS_EVERY);
  switch (name) {
    case "network": {
      const { ssid, password = "" } = seen.selectedNetwork ?? {};
      return { effects: [{ type: "sendNetwork", ssid, password }, askAgain] };
    }
    case "status":
      // Requests are counted, not seconds: in the background time passes without an answer.
      if (requests === STATUS_REQUESTS)
        return fail(
          i18n.t("Please check the password, and whether Tavelo Ovra is near your Wi-Fi router."),
          i18n.t("Timeout occurred while connecting to Wi-Fi"),
        );
      return {
        state: { ...state, requests: requests + 1 },
        effects: [{ type: "askStatus" }, askAgain],
      };
    case "resend":
      return { effects: [{ type: "sendCode", code: seen.deviceCode?.code }] };
    case "registration": {
      if (state.words) return failUnlessRegistered(state.words);
      const timeout = i18n.t("Timeout occurred while registering {{device}}.", {
        device: seen.deviceDisplayName,
      });
      const reason = reply && errorCodeWithPrefix(reply, "device_code_response");
      const code = reason ? i18n.t("Error code: {{reason}}", { reason }) : "";
      return failUnlessRegistered({ message: timeout + code });
    }
  }
}

/** Gives a connected hub its network, waits for its firmware step, and has it register with the cloud. */
export const provisionFlow: Flow<ProvisionState, Seen, ProvisionEvent, ProvisionEffect, Timer> = {
  select({ blufi, setup, homeSetting: { newestStreamDevice } }) {
    const { condition, errorReason, status, fota, deviceCodeResponse } = blufi;
    const { selectedNetwork, deviceCode, deviceDisplayName } = setup;
    const ofHub = { condition, errorReason, status, fota, deviceCodeResponse };
    return { ...ofHub, selectedNetwork, deviceCode, deviceDisplayName, newestStreamDevice };
  },

  step(state, event, change) {
    if (event.type === "completed") return { state: { step: "ended" } };
    if (state.step === "completing" || state.step === "ended") return {};
    if (event.type === "asked") {
      if (event.device) return complete(event.device);
      return state.step === "asking" ? end({ type: "fail", words: state.words ?? {} }) : {};
    }
    if (state.step === "asking") return {};
    switch (event.type) {
      case "opened":
        return open(state, change.next);
      case "changed":
        return react(state, change);
      case "timer":
        return onTimer(event.name, state, change.next);
      case "foregrounded":
        return state.step === "registering" ? { effects: [{ type: "askCloud" }] } : {};
      case "codeCreated":
        return {
          state: { ...state, step: "registering" },
          effects: [
            { type: "sendCode", code: change.next.deviceCode?.code },
            startTimer("registration", REGISTRATION_LIMIT),
          ],
        };
      case "codeFailed":
        return end({ type: "tellAPIFailure", error: event.error });
      case "closed":
        return {};
    }
  },
};
