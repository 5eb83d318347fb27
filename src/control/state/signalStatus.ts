import { Actions, type AppReducer } from "@/store/action";
import { ActionType } from "@/store/actionTypes";
import {
  initialSignalStatusState,
  type RootState,
  SceneStatus,
  type SentCommand,
  type SignalStatusState,
  Status,
} from "@/store/rootState";

declare module "@/store/action" {
  interface ActionPayloads {
    CommandSent: { command: SentCommand };
    CommandEnded: { command: SentCommand; mayBeDone: boolean };
  }
}

const NEWEST = 30;

export const signalStatusUpdate = (status: Status) => Actions.SignalStatusUpdate({ status });

/** The action records the id under which the hub will acknowledge the command. */
export const signalStatusEvent = (eventid: string | undefined) => Actions.SignalStatusEvent({ eventid });

export const signalStatusAckEvents = (eventid: string | undefined) =>
  Actions.SignalStatusAckEvents({ eventid });

export const signalStatusSceneEvent = (eventid: string | undefined, sceneid: string | undefined) =>
  Actions.SignalStatusSceneEvent({ eventid, sceneid });

export const signalStatusSceneUpdate = (eventid: string, status: SceneStatus) =>
  Actions.SignalStatusSceneUpdate({ eventid, status });

function updated(state: SignalStatusState, status: Status): SignalStatusState {
  const isOutcome = status === Status.Success || status === Status.Error;
  const next = isOutcome && state.status !== Status.Sending ? state.status : status;
  return { ...state, status: next, eventid: next === Status.Sending ? state.eventid : "" };
}

/** The acknowledgement often arrives before the reply has named its id, so this check runs after either. */
const confirmed = (state: SignalStatusState): SignalStatusState =>
  state.ack_events.includes(state.eventid) ? updated(state, Status.Success) : state;

/** Changes the status of the newest scene run that matches. */
function withRun(
  state: SignalStatusState,
  eventid: string,
  status: SceneStatus,
  onlyFrom?: SceneStatus,
): SignalStatusState {
  const fits = (run: SignalStatusState["scene_events"][number]) =>
    run.eventid === eventid && (onlyFrom === undefined || run.status === onlyFrom);
  const index = state.scene_events.findIndex(fits);
  if (index < 0) return state;
  return {
    ...state,
    scene_events: state.scene_events.map((run, at) => (at === index ? { ...run, status } : run)),
  };
}

function acknowledged(state: SignalStatusState, eventid: string): SignalStatusState {
  const next = withRun(state, eventid, SceneStatus.ReturnFirstAck, SceneStatus.Sending);
  if (next.ack_events.includes(eventid)) return next;
  return { ...next, ack_events: [eventid, ...next.ack_events].slice(0, NEWEST) };
}

function sceneStarted(state: SignalStatusState, eventid: string, sceneid: string): SignalStatusState {
  const others = state.scene_events.filter((run) => run.sceneid !== sceneid);
  const run = { sceneid, eventid, status: SceneStatus.Sending };
  return { ...state, scene_events: [run, ...others].slice(0, NEWEST) };
}

/** The newest command that the appliance has got, while nobody knows its new state. */
export const selectUnanswered = ({ signalStatus }: RootState, id: string): SentCommand | undefined =>
  signalStatus.unanswered.findLast(({ applianceId }) => applianceId === id);

/** Once a command may have been carried out, the earlier ones of the same appliance count no longer. */
function ended(state: SignalStatusState, command: SentCommand, mayBeDone: boolean): SignalStatusState {
  const place = state.unanswered.indexOf(command);
  const isOver = (other: SentCommand, index: number) =>
    other === command || (mayBeDone && other.applianceId === command.applianceId && index < place);
  return { ...state, unanswered: state.unanswered.filter((other, index) => !isOver(other, index)) };
}

/** Tracks the outcome of a control screen's last command and of the running scenes. */
export const signalStatusReducer: AppReducer<SignalStatusState> = (
  state = initialSignalStatusState,
  action,
) => {
  switch (action.type) {
    case ActionType.SignalStatusUpdate:
      return updated(state, action.status);
    case ActionType.SignalStatusEvent:
      return action.eventid ? confirmed({ ...state, eventid: action.eventid }) : state;
    case ActionType.StreamOpened:
      // The acknowledgement may have come while the event stream was closed. A reply is still waited for.
      return state.eventid ? updated(state, Status.Initial) : state;
    case ActionType.SignalStatusAckEvents:
      return action.eventid ? confirmed(acknowledged(state, action.eventid)) : state;
    case ActionType.SignalStatusSceneEvent:
      return action.eventid && action.sceneid ? sceneStarted(state, action.eventid, action.sceneid) : state;
    case ActionType.SignalStatusSceneUpdate:
      return withRun(state, action.eventid, action.status);
    case ActionType.CommandSent:
      return { ...state, unanswered: [...state.unanswered, action.command] };
    case ActionType.CommandEnded:
      return ended(state, action.command, action.mayBeDone);
    default:
      return state;
  }
};
