import { errorCodeWithPrefix } from "@/api/analytics";
import { QrioError } from "@/api/errors";
import { isUnanswered, neverLeft } from "@/store/actions/failures";
import { type Change, type Flow, type Outcome, startTimer, stopTimer } from "@/store/flow";
import type { QrioState } from "@/store/rootState";

import { SILENCE_TIMEOUT } from "../shared/hubCommand";
import type { LockReports, LockState } from "./lockState";

export type QrioCommand = "open" | "close";

interface QrioScreenState extends LockReports {
  applianceId: string;
  takesTaps?: boolean;
  /** This flag outlasts `operation` when the application returns to the foreground during a command. */
  isAwaitingResult?: boolean;
  /** Only the answer to the read with this number still counts. */
  reading: number;
}

type Seen = Pick<QrioState, "control_res" | "read_log_res">;

export type QrioEvent =
  | { type: "read"; reading: number; status: { main_lock?: unknown; sub_lock?: unknown } }
  | { type: "readAgain" }
  | { type: "tapped"; command: QrioCommand }
  | { type: "accepted" }
  | { type: "notAccepted"; error: unknown }
  | { type: "animationFinished" }
  | { type: "foreground" };

export type QrioTrouble = "noState" | "timeout" | "relink" | "staleKey";

export type QrioEffect =
  | { type: "read"; reading: number }
  | { type: "send"; command: QrioCommand }
  | { type: "clear"; what: "all" | "result" | "notice" }
  | { type: "tell"; trouble: QrioTrouble }
  | { type: "tellCode"; code: string }
  | { type: "tellFailure"; error: unknown };

type Step = Outcome<QrioScreenState, QrioEffect, "result">;

const RESULT_TIMEOUT = 40_000;
const OPEN = 1;
const LOCKED = 2;

/** A door is locked when one of its locks is, and unlocked when all are. Otherwise its state is unknown. */
function toLockState({
  main_lock,
  sub_lock,
}: {
  main_lock?: unknown;
  sub_lock?: unknown;
}): LockState | undefined {
  const locks = sub_lock ? [main_lock, sub_lock] : [main_lock];
  if (locks.includes(LOCKED)) return "LOCKED";
  return locks.every((lock) => lock === OPEN) ? "UNLOCKED" : undefined;
}

function read(state: QrioScreenState, ...before: QrioEffect[]): Step {
  const reading = state.reading + 1;
  return { state: { ...state, reading }, effects: [...before, { type: "read", reading }] };
}

const endCommand = (state: QrioScreenState, ...told: QrioEffect[]): Step => ({
  state: { ...state, operation: undefined, isAwaitingResult: false, takesTaps: true },
  effects: [stopTimer("result"), { type: "clear", what: "result" }, ...told],
});

function takeResult(state: QrioScreenState, result: NonNullable<Seen["control_res"]>): Step {
  const { command_result, command_error, errors } = result;
  if (command_result) {
    // A read sent before this result may bring the older state, so it is ignored unless it is the first read.
    const reading = state.first ? state.reading + 1 : state.reading;
    return endCommand({ ...state, latest: command_result, reading });
  }
  if (command_error === "error_invalid_auth_time")
    return endCommand(state, { type: "tell", trouble: "staleKey" });
  if (command_error) return endCommand(state, { type: "tellCode", code: command_error });
  if (!errors?.length) return {};
  if (errors.some(({ code }) => code === (QrioError.NeedRelinking as number))) {
    const effects: Step["effects"] = [stopTimer("result"), { type: "tell", trouble: "relink" }];
    return { state: { ...state, isAwaitingResult: false }, effects };
  }
  const codes = errors.map(({ code }) => errorCodeWithPrefix(code, "qrio_lock"));
  return endCommand(state, { type: "tellCode", code: codes.join() });
}

function takeChange(state: QrioScreenState, { previous, next }: Change<Seen>): Step {
  const { control_res, read_log_res } = next;
  if (read_log_res !== previous.read_log_res && read_log_res?.appliance_id === state.applianceId)
    return read(state, { type: "clear", what: "notice" });
  if (control_res !== previous.control_res && control_res?.appliance_id === state.applianceId)
    return takeResult(state, control_res);
  return {};
}

function takeReading(state: QrioScreenState, found: LockState | undefined): Step {
  if (!found) return { effects: [{ type: "tell", trouble: "noState" }] };
  return { state: state.first ? { ...state, latest: found } : { ...state, first: found } };
}

function send(state: QrioScreenState, command: QrioCommand): Step {
  if (!state.takesTaps || state.operation) return {};
  const operation = command === "open" ? "lock to unlock" : "unlock to lock";
  return {
    state: { ...state, operation, takesTaps: false, isAwaitingResult: true },
    effects: [startTimer("result", SILENCE_TIMEOUT), { type: "send", command }],
  };
}

/** A Qrio Lock is read on request, and the result of a command is matched by the appliance's id. */
export const qrioFlow: Flow<QrioScreenState, Seen, QrioEvent, QrioEffect, "result"> = {
  select: ({ qrio }) => ({ control_res: qrio.control_res, read_log_res: qrio.read_log_res }),

  step(state, event, change) {
    switch (event.type) {
      case "opened":
        return read(state, { type: "clear", what: "all" });
      case "readAgain":
        return read(state);
      case "foreground":
        return read(
          { ...state, first: undefined, latest: undefined, operation: undefined },
          { type: "clear", what: "result" },
          { type: "clear", what: "notice" },
        );
      case "read":
        return event.reading === state.reading ? takeReading(state, toLockState(event.status)) : {};
      case "animationFinished":
        return { state: { ...state, takesTaps: true } };
      case "tapped":
        return send(state, event.command);
      case "accepted":
        // The result may have overtaken the reply.
        return state.isAwaitingResult ? { effects: [startTimer("result", RESULT_TIMEOUT)] } : {};
      case "notAccepted":
        // If the result has already arrived, only the reply was lost and the command has not failed.
        if (!state.isAwaitingResult) return {};
        // The door may turn all the same. After the time-out the lock is read again, which tells the truth.
        if (isUnanswered(event.error) && !neverLeft(event.error)) return {};
        return {
          state: { ...state, operation: undefined, isAwaitingResult: false },
          effects: [stopTimer("result"), { type: "tellFailure", error: event.error }],
        };
      case "changed":
        return takeChange(state, change);
      case "timer":
        return endCommand(state, { type: "tell", trouble: "timeout" });
      case "closed":
        return {};
    }
  },
};
