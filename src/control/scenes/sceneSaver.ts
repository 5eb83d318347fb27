import { addOrEditScene, type SceneValues } from "@/control/state";
import type { Scene } from "@/model/scene";
import { createOnce, toContent } from "@/store/actions/createOnce";
import { fetchDashboard } from "@/store/actions/fetching";
import type { AppThunk, RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

const scenesOf = (state: RootState): Scene[] =>
  getAccountDashboard(state).controls.flatMap((item) => (item.type === "scene" ? [item.payload] : []));

export const contentOf = ({ name, image, intervalLevel, actions }: SceneValues): string =>
  toContent([name, image, intervalLevel], actions);

/** Saves what one form holds, as often as it takes, without making a second scene. */
export function createSceneSaver() {
  const once = createOnce<SceneValues, Scene>({ fetch: fetchDashboard, select: scenesOf, contentOf });
  let isSaved = false;

  return (values: SceneValues): AppThunk =>
    async (dispatch) => {
      // The save button can still be pressed while the sheet slides away.
      if (isSaved) return;
      const save = (id = values.id) => addOrEditScene({ ...values, id });
      await dispatch(values.id ? save() : once(values, save(), (made) => save(made.id)));
      isSaved = true;
    };
}
