import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import type { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon, ZarovuRoruControlParams } from "@/model/appliance";
import { Actions, type AppAction } from "@/store/action";
import { watchHomes } from "@/store/actions/askNewest";
import { isUnanswered, refreshed } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { type AppThunk, type SentCommand, Status } from "@/store/rootState";

import { selectUnanswered, signalStatusEvent, signalStatusUpdate } from "./signalStatus";

/** A request yields the reply and the id under which the event stream will acknowledge it. */
type Request<Reply> = () => Promise<[reply: Reply, eventId: string | undefined]>;

/**
 * Posts one command, and waits in the signal status for the acknowledgement. Rejects as the request does;
 * `runCommand` turns that into the status "Error".
 */
export const postCommand =
  <Reply>(request: Request<Reply>): AppThunk<Promise<Reply>> =>
  async (dispatch) => {
    const [reply, eventId] = await request();
    dispatch(eventId ? signalStatusEvent(eventId) : signalStatusUpdate(Status.Success));
    return reply;
  };

/**
 * Posts a command whose reply tells the appliance's new state, which `toAction` stores. Replies can overtake each
 * other, and an older one must not undo a newer.
 */
const postChange =
  <Reply>(
    command: SentCommand,
    request: Request<Reply>,
    toAction: (reply: Reply) => AppAction,
  ): AppThunk<Promise<Reply>> =>
  async (dispatch, getState) => {
    const areHomesNewer = watchHomes();
    const send = async () => {
      const answer = await request();
      const isNewest = getState().signalStatus.unanswered.includes(command);
      if (isNewest) dispatch(toAction(answer[0]));
      dispatch(Actions.CommandEnded({ command, mayBeDone: true }));
      // Only the cloud knows which command it has carried out last, this one, a later one or another phone's. An even
      // newer one's answer tells it.
      if ((!isNewest || areHomesNewer()) && !selectUnanswered(getState(), command.applianceId))
        void refreshed(dispatch(fetchDashboard()), "failed to refresh after a late answer:");
      return answer;
    };
    dispatch(Actions.CommandSent({ command }));
    try {
      return await dispatch(postCommand(send));
    } catch (failure) {
      dispatch(Actions.CommandEnded({ command, mayBeDone: isUnanswered(failure) }));
      throw failure;
    }
  };

/**
 * Runs a control screen's command and keeps the header's status up to date, from "Sending" to the
 * acknowledgement or the failure. The promise never rejects; it tells whether the cloud took the command.
 *
 *     dispatch(runCommand(postCommand(() => client.SendTVButton(applianceId, button.name))))
 */
export const runCommand =
  (command: AppThunk<Promise<unknown>>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(signalStatusUpdate(Status.Sending));
    try {
      await dispatch(command);
      return true;
    } catch (error) {
      console.warn("the command was not sent: ", describeError(error));
      // An earlier command may just have succeeded; that must not hide this failure.
      if (getState().signalStatus.status === Status.Success) dispatch(signalStatusUpdate(Status.Sending));
      dispatch(signalStatusUpdate(Status.Error));
      return false;
    }
  };

export const updateAirConSettings = (
  applianceId: string,
  settings: AirConParams,
  extra?: Readonly<Record<string, string>>,
): AppThunk<Promise<ApplianceAirCon>> =>
  postChange(
    { applianceId, settings },
    () => client.UpdateAirConSettings(applianceId, settings, extra),
    ({ aircon, settings: accepted, aircon_smart_eco_mode, jepx_sem, auto_sem }) =>
      Actions.AirConSettings({
        applianceId,
        aircon,
        settings: accepted,
        aircon_smart_eco_mode,
        jepx_sem,
        auto_sem,
      }),
  );

export const updateLightState = (applianceId: string, buttonName: string): AppThunk<Promise<unknown>> =>
  postChange(
    { applianceId },
    () => client.SendLightButton(applianceId, buttonName),
    (state) => Actions.LightState({ applianceId, state }),
  );

export const controlZarovuRoru = (
  applianceId: string,
  params: ZarovuRoruControlParams,
): AppThunk<Promise<unknown>> =>
  postChange(
    { applianceId, curtains: params },
    () => client.ControlZarovuRoru(applianceId, params),
    (state) => Actions.ZarovuRoruState({ applianceId, state }),
  );
