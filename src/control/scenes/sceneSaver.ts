import { addOrEditScene, type SceneValues } from "@/control/state";
import type { Scene } from "@/model/scene";
import { carryOver, rememberTries } from "@/model/values";
import { createOnce, toContent } from "@/store/actions/createOnce";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import type { AppThunk, RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

import { toFormValues } from "./sceneForm";

const scenesOf = (state: RootState): Scene[] =>
  getAccountDashboard(state).controls.flatMap((item) => (item.type === "scene" ? [item.payload] : []));

export const contentOf = ({ name, image, intervalLevel, actions }: SceneValues): string =>
  toContent([name, image, intervalLevel], actions);

/** Saves what one form holds, as often as it takes, without making a second scene. */
export function createSceneSaver() {
  const once = createOnce<SceneValues, Scene>({ fetch: fetchDashboard, select: scenesOf, contentOf });
  let isSaved = false;
  const toEdit = rememberTries<SceneValues>();

  const update = (opened: Scene | undefined, edited: SceneValues) =>
    onNewest(fetchDashboard, (state) => {
      const newest = scenesOf(state).find(({ id }) => id === edited.id);
      const edit = toEdit(toFormValues(opened), edited);
      return addOrEditScene(newest ? carryOver<SceneValues>(edit, toFormValues(newest)) : edited);
    });

  return (values: SceneValues, opened?: Scene): AppThunk =>
    async (dispatch) => {
      // The save button can still be pressed while the sheet slides away.
      if (isSaved) return;
      const create = once(values, addOrEditScene(values), ({ id }) => addOrEditScene({ ...values, id }));
      await dispatch(values.id ? update(opened, values) : create);
      isSaved = true;
    };
}
