import { addOrEditScene, type SceneValues } from "@/control/state";
import type { Scene } from "@/model/scene";
import { fetchDashboard } from "@/store/actions/fetching";
import { toContent, trackTries } from "@/store/actions/trackTries";
import type { AppThunk, RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

const scenesOf = (state: RootState): Scene[] =>
  getAccountDashboard(state).controls.flatMap((item) => (item.type === "scene" ? [item.payload] : []));

const contentOf = ({ name, image, intervalLevel, actions }: SceneValues): string =>
  toContent([name, image, intervalLevel], actions);

/** Saves what one form holds, as often as it takes, without making a second scene. */
export function createSceneSaver() {
  const tries = trackTries<SceneValues>({ fetch: fetchDashboard, select: scenesOf, contentOf });
  let isSaved = false;

  return (values: SceneValues): AppThunk =>
    async (dispatch) => {
      // The save button can still be pressed while the sheet slides away.
      if (isSaved) return;
      const id = values.id || (await dispatch(tries.findMade()))?.id;
      await tries.track(values, dispatch(addOrEditScene({ ...values, id })));
      isSaved = true;
    };
}
