import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import type { JsonObject } from "@/model/json";
import { Scene, type SceneAction } from "@/model/scene";
import { actionsToJson } from "@/model/values/actionsToJson";
import { asFormStep, refreshed, unlessGone } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { type AppThunk, type RootState, SceneStatus, Status } from "@/store/rootState";
import { services } from "@/store/services";

import { signalStatusSceneEvent, signalStatusSceneUpdate, signalStatusUpdate } from "./signalStatus";

const STARTUP_FETCHES_FOR = 5000;

/** Tells whether the start-up sequence has only just fetched the home. */
export const justBehindStartup = ({ startup }: Pick<RootState, "startup">): boolean =>
  services().now().getTime() - startup.startupAt < STARTUP_FETCHES_FOR;

const refreshHome = (): AppThunk => (dispatch) =>
  refreshed(dispatch(fetchDashboard()), "failed to update dashboard but ignore:");

/** Sends a scene; from then on the signal status follows its run. */
export const executeScene =
  (scene: Pick<Scene, "id">): AppThunk =>
  async (dispatch) => {
    try {
      const [, eventId] = await client.SendScene(scene.id);
      dispatch(eventId ? signalStatusSceneEvent(eventId, scene.id) : signalStatusUpdate(Status.Success));
    } catch (error) {
      console.log("executeScene error", describeError(error));
      throw error;
    }
  };

/** A run is over for the user once the home has been read anew, or could not be. */
export const finishScene =
  (eventId: string): AppThunk =>
  async (dispatch) => {
    await dispatch(refreshHome());
    dispatch(signalStatusSceneUpdate(eventId, SceneStatus.Done));
  };

export interface SceneValues extends Pick<Scene, "name" | "image" | "intervalLevel"> {
  /** The id is absent or empty before the first save. */
  id?: string;
  actions: readonly Pick<SceneAction, "toJson">[];
  /** The edited scene's unknown actions are sent back, or saving would delete what only a newer version can show. */
  unknownActions?: readonly JsonObject[];
  /** The edited scene's actions keep the order of these ids. */
  actionIds?: readonly string[];
}

/** Resolves once the cloud has the scene; rejects with an error that the form shows. */
export const addOrEditScene =
  ({ id = "", name, image, intervalLevel, ...actions }: SceneValues): AppThunk =>
  async (dispatch, getState) => {
    const save = async () => {
      const home = getState().account.home?.id;
      const scene = new Scene({
        id,
        home,
        image,
        name,
        actions: actionsToJson(actions),
        interval_level: intervalLevel,
      });
      await (scene.id ? client.UpdateScene(scene) : client.CreateScene(scene));
    };
    await asFormStep(save(), "failed to add/update scene:");
    await dispatch(refreshHome());
  };

export const deleteScene =
  (scene: Pick<Scene, "id">): AppThunk =>
  async (dispatch) => {
    try {
      await unlessGone(client.DeleteScene(scene.id));
    } catch (error) {
      console.log("failed to delete scene:", describeError(error));
      throw error;
    }
    await dispatch(refreshHome());
  };
