import { errorCodeWithPrefix } from "@/api/analytics/errorCodes";
import { type FirmwareSource, MATTER_MODELS } from "@/blufi/shared";
import { FotaStatus } from "@/blufi/state/codes";
import { i18n } from "@/i18n";
import { castDeviceModel, type DeviceModel } from "@/model/device";
import { type Change, type Flow, type Outcome, startTimer, stopTimer, stopTimers } from "@/store/flow";
import { type BlufiDeviceStatus, type BlufiState, BlufiStateCondition, FotaStep } from "@/store/slices/blufi";

import { toUpperHex } from "../kit/toUpperHex";

const FIRST_ATTEMPT_AFTER = 20_000;
const NEXT_ATTEMPT_AFTER = 10_000;
const ATTEMPTS = 3;
const STATUS_AFTER = 5_000;
/** A hub may fall silent, and a connection may neither succeed nor fail. Only a download that moves gets more time. */
const LIMIT = 300_000;

type FotaState =
  | { step: "waiting" | "ended" }
  | {
      step: "checking" | "updating";
      /** The status from before the update is used to find the hub again after its restart. */
      initialStatus: BlufiDeviceStatus;
      initialPeripheralID?: string;
      attempts: number;
    };

type Underway = Extract<FotaState, { attempts: number }>;

type FotaEvent = { type: "latest"; source: FirmwareSource } | { type: "lookupFailed"; message: string };

type FotaEffect =
  | { type: "show"; step: FotaStep }
  | { type: "askStatus" }
  | { type: "lookUp"; model: string; version?: string }
  | { type: "install"; source: FirmwareSource }
  | { type: "scan"; model: DeviceModel }
  | { type: "connect"; id: string }
  | { type: "disconnect"; id?: string }
  | { type: "complete"; skipped: boolean }
  | { type: "fail"; err: string };

type Timer = "reconnect" | "status" | "limit";
type Result = Outcome<FotaState, FotaEffect, Timer>;

const end = (effect: FotaEffect): Result => ({ state: { step: "ended" }, effects: [stopTimers, effect] });
const fail = (err: string) => end({ type: "fail", err });
const unexpected = () => fail(i18n.t("An unexpected error occurred."));
const notFound = () =>
  fail(
    i18n.t("The target device was not found. Please remove and reconnect the device from the power outlet."),
  );

const isFactory = ({ running }: BlufiDeviceStatus) => running === "factory";

function check(initialStatus: BlufiDeviceStatus, initialPeripheralID: string | undefined): Result {
  const version = isFactory(initialStatus) ? undefined : initialStatus.version.split("/")[1];
  return {
    state: { step: "checking", initialStatus, initialPeripheralID, attempts: 0 },
    effects: [{ type: "lookUp", model: initialStatus.model, version }, startTimer("limit", LIMIT)],
  };
}

function install(state: Underway, source: FirmwareSource): Result {
  if (source.host === "")
    return isFactory(state.initialStatus) ? unexpected() : end({ type: "complete", skipped: true });
  return {
    state: { ...state, step: "updating" },
    effects: [
      { type: "install", source },
      { type: "show", step: FotaStep.DoingFota },
    ],
  };
}

/** A Matter hub comes back from its restart under another id, but under the same name. */
function advertisedName({ version, address, sn }: BlufiDeviceStatus): string | undefined {
  const [prefix, number] = version.split("/");
  if (!address || number === undefined || sn.length < 3) return undefined;
  return `${prefix === "Factory" ? `Tavelo-${sn.slice(0, 3)}` : prefix}${toUpperHex(address.subarray(3, 6))}`;
}

function afterScan(state: Underway, { peripherals }: BlufiState): Result {
  const name = advertisedName(state.initialStatus);
  if (!name) return unexpected();
  const hub = peripherals.find((peripheral) => peripheral.name === name);
  if (hub) return { effects: [{ type: "connect", id: hub.id }] };
  if (state.attempts >= ATTEMPTS) return notFound();
  return {
    state: { ...state, attempts: state.attempts + 1 },
    effects: [startTimer("reconnect", NEXT_ATTEMPT_AFTER)],
  };
}

function onStatus(
  state: Underway,
  status: BlufiDeviceStatus,
  { previous, next }: Change<BlufiState>,
): Result {
  const { error, progress } = status.fota;
  if (error !== 0) {
    const code = i18n.t("Error code: {{reason}}", { reason: errorCodeWithPrefix(error, "fota") });
    return fail(`${i18n.t("An error occurred while updating software.")} ${code}`);
  }
  const before = previous.status?.fota;
  const reached = status.fota.status === before?.status ? undefined : status.fota.status;
  if (reached === FotaStatus.FOTA_INACTIVE) {
    const isSameImage = status.running === state.initialStatus.running;
    return isSameImage
      ? fail(i18n.t("Failed to update software"))
      : end({ type: "complete", skipped: false });
  }
  if (reached === FotaStatus.FOTA_DONE)
    return { effects: [{ type: "disconnect", id: next.connectPeripheralID }] };
  return before && progress > before.progress ? { effects: [startTimer("limit", LIMIT)] } : {};
}

function follow(state: Underway, change: Change<BlufiState>): Result {
  const { previous, next } = change;
  const became = (condition: BlufiStateCondition) =>
    next.condition === condition && previous.condition !== condition;
  // Only a new status counts: the stored one may still tell of an earlier try's error.
  if (next.status && next.status !== previous.status) return onStatus(state, next.status, change);
  if (became(BlufiStateCondition.Connected)) return { effects: [startTimer("status", STATUS_AFTER)] };
  if (became(BlufiStateCondition.Disconnected))
    return {
      state: { ...state, attempts: 1 },
      effects: [stopTimer("status"), startTimer("reconnect", FIRST_ATTEMPT_AFTER)],
    };
  const hasScanEnded =
    next.condition === BlufiStateCondition.Disconnected && previous.scanning && !next.scanning;
  return hasScanEnded ? afterScan(state, next) : {};
}

function reconnect({ initialStatus, initialPeripheralID: id }: Underway): Result {
  const model = castDeviceModel(initialStatus.model);
  if (MATTER_MODELS.includes(model)) return { effects: [{ type: "scan", model }] };
  return id ? { effects: [{ type: "connect", id }] } : unexpected();
}

const ASK_FIRST: Result = {
  effects: [
    { type: "show", step: FotaStep.CheckingVersion },
    { type: "askStatus" },
    startTimer("limit", LIMIT),
  ],
};

/** Has a hub that is on the Wi-Fi download its latest firmware, and finds it again after its restart. */
export const fotaFlow: Flow<FotaState, BlufiState, FotaEvent, FotaEffect, Timer> = {
  select: ({ blufi }) => blufi,

  step(state, event, change) {
    const { status, condition, connectPeripheralID } = change.next;
    if (state.step === "ended" || event.type === "closed") return {};
    if (condition === BlufiStateCondition.OnError) return { state: { step: "ended" }, effects: [stopTimers] };
    if (event.type === "timer" && event.name === "limit") return notFound();
    if (!("attempts" in state)) {
      if (status) return check(status, connectPeripheralID);
      return event.type === "opened" ? ASK_FIRST : {};
    }
    if (event.type === "latest") return install(state, event.source);
    if (event.type === "lookupFailed") return fail(event.message || i18n.t("Network Error"));
    if (event.type === "timer")
      return event.name === "status" ? { effects: [{ type: "askStatus" }] } : reconnect(state);
    return state.step === "updating" ? follow(state, change) : {};
  },
};
