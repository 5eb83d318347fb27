import { addOrEditScene, type SceneValues } from "@/control/state";
import type { Scene } from "@/model/scene";
import { fetchDashboard } from "@/store/actions/fetching";
import type { AppThunk, RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

const scenesOf = (state: RootState): Scene[] =>
  getAccountDashboard(state).controls.flatMap((item) => (item.type === "scene" ? [item.payload] : []));

/**
 * Saves what one form holds, as often as it takes. A failed request may still have made the scene, when only the
 * answer was lost; the next try then changes that scene instead of making a second one.
 */
export function createSceneSaver() {
  const triedNames = new Set<string>();
  let earlier: Set<string> | undefined;
  let isSaved = false;

  const findMade = (): AppThunk<Promise<string | undefined>> => async (dispatch, getState) => {
    await dispatch(fetchDashboard());
    return scenesOf(getState()).find(({ id, name }) => !earlier?.has(id) && triedNames.has(name))?.id;
  };

  return (values: SceneValues): AppThunk =>
    async (dispatch, getState) => {
      // The save button can still be pressed while the sheet slides away.
      if (isSaved) return;
      let { id } = values;
      if (!id) {
        if (earlier) id = await dispatch(findMade());
        earlier ??= new Set(scenesOf(getState()).map((scene) => scene.id));
        triedNames.add(values.name);
      }
      await dispatch(addOrEditScene({ ...values, id }));
      isSaved = true;
    };
}
