import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import type { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon, ZarovuRoruControlParams } from "@/model/appliance";
import { Actions, type AppAction } from "@/store/action";
import { type AppThunk, Status } from "@/store/rootState";

import { signalStatusEvent, signalStatusUpdate } from "./signalStatus";

/** A request yields the reply and the id under which the event stream will acknowledge it. */
type Request<Reply> = () => Promise<[reply: Reply, eventId: string | undefined]>;

/**
 * Posts one command, stores what the reply says by `toAction`, and waits in the signal status for the
 * acknowledgement. Rejects as the request does; `runCommand` turns that into the status "Error".
 */
export const postCommand =
  <Reply>(request: Request<Reply>, toAction?: (reply: Reply) => AppAction): AppThunk<Promise<Reply>> =>
  async (dispatch) => {
    const [reply, eventId] = await request();
    if (toAction) dispatch(toAction(reply));
    dispatch(eventId ? signalStatusEvent(eventId) : signalStatusUpdate(Status.Success));
    return reply;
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
  postCommand(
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
  postCommand(
    () => client.SendLightButton(applianceId, buttonName),
    (state) => Actions.LightState({ applianceId, state }),
  );

export const controlZarovuRoru = (
  applianceId: string,
  params: ZarovuRoruControlParams,
): AppThunk<Promise<unknown>> =>
  postCommand(
    () => client.ControlZarovuRoru(applianceId, params),
    (state) => Actions.ZarovuRoruState({ applianceId, state }),
  );
