/*
 * Keeps the Qrio part of the store: the auth code URL reply, the code and state pair, the last
 * control reply and the last read log. The action creators wrap Actions, and the reducer puts what
 * an action carries into a new slice. A control reply passes through decodeCommandResult on its
 * way in, so readers find one outcome instead of having to compare two locks.
 */
import type { StreamEventOf } from "@/api/stream";
import { Actions, type AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import { initialQrioState, type QrioCommandResult, type QrioState } from "@/store/rootState";

type AuthCodeUrl = NonNullable<QrioState["qrioAuthCodeUrlRes"]>;

declare module "@/store/action" {
  interface ActionPayloads {
    QrioInit: Nothing;
    QrioAuthCodeUrlRes: { qrioAuthCodeUrlRes: AuthCodeUrl };
    QrioClearControlRes: Nothing;
    QrioClearReadLogRes: Nothing;
  }
}

export const qrioInit = () => Actions.QrioInit();
export const qrioAuthCode = (code: string, state: string) => Actions.QrioAuthCode({ code, state });
export const qrioAuthCodeUrlRes = (reply: AuthCodeUrl) =>
  Actions.QrioAuthCodeUrlRes({ qrioAuthCodeUrlRes: reply });
export const qrioClearControlRes = () => Actions.QrioClearControlRes();
export const qrioClearReadLogRes = () => Actions.QrioClearReadLogRes();

const SUCCESS = "success";

/** A door with two locks is open only when both are, and shut as soon as one is. */
function decodeCommandResult(payload: StreamEventOf<"qrio.control.res">["payload"]): QrioCommandResult {
  const { command_type, main_lock, sub_lock } = payload;
  // Without a report from the main lock there is no outcome, even if the sub lock sent one.
  if (!main_lock) return {};
  // The main lock comes first, so failures[0] prefers its error: asleep and jammed give asleep.
  const reports = [main_lock, ...(sub_lock ? [sub_lock] : [])].map(({ error }) => error);
  const failures = reports.filter((report) => report !== SUCCESS);
  if (command_type === "open")
    return failures.length === 0 ? { command_result: "UNLOCKED" } : { command_error: failures[0] };
  if (command_type === "close")
    return reports.includes(SUCCESS) ? { command_result: "LOCKED" } : { command_error: failures[0] };
  return {};
}

export const qrioReducer: AppReducer<QrioState> = (slice = initialQrioState, action) => {
  switch (action.type) {
    case ActionType.QrioInit:
      return initialQrioState;
    case ActionType.QrioAuthCodeUrlRes:
      return { ...slice, qrioAuthCodeUrlRes: action.qrioAuthCodeUrlRes };
    case ActionType.QrioAuthCode:
      return { ...slice, code: action.code, state: action.state };
    case ActionType.QrioControlRes: {
      const { payload } = action.control_res;
      // The decoded fields come last so that they win over the payload. The previous reply is
      // replaced as a whole, so an old command_error cannot linger beside a new result.
      return { ...slice, control_res: { ...payload, ...decodeCommandResult(payload) } };
    }
    case ActionType.QrioClearControlRes:
      return { ...slice, control_res: undefined };
    case ActionType.QrioReadLogRes:
      return { ...slice, read_log_res: { ...action.read_log_res.payload } };
    case ActionType.QrioClearReadLogRes:
      return { ...slice, read_log_res: undefined };
    default:
      return slice;
  }
};
