import type { ActionDraft } from "@/automation/shared/actions";
import type { SceneValues } from "@/control/state";
import { i18n } from "@/i18n";
import { IntervalLevel } from "@/model/automation";
import type { JsonObject } from "@/model/json";
import { type Scene, type SceneAction, toSceneAction } from "@/model/scene";
import { createForm, type FormErrors } from "@/store/form";
import type { AppThunk, RootState } from "@/store/hooks";

const SceneFormName = "editScene";

interface SceneFormValues extends SceneValues {
  actions: SceneAction[];
  unknownActions: JsonObject[];
  actionIds: string[];
}

/** All screens of the stack share this form, which holds the scene that is being made or changed. */
export const sceneForm = createForm<SceneFormValues>(SceneFormName);

export const sceneEditFormSelector = <Field extends keyof SceneFormValues>(
  state: RootState,
  field: Field,
): SceneFormValues[Field] | undefined => sceneForm.values(state)?.[field];

export const toFormValues = (scene: Scene | undefined): SceneFormValues => ({
  id: scene?.id,
  name: scene?.name ?? i18n.t("Untitled Scene"),
  image: scene ? scene.image : "ico_play",
  intervalLevel: scene?.intervalLevel ?? IntervalLevel.None,
  actions: scene?.actions ?? [],
  unknownActions: scene?.unknownActions ?? [],
  actionIds: scene?.actionIds ?? [],
});

export function validateScene({ name, actions }: SceneFormValues): FormErrors {
  const errors: FormErrors = {};
  if (!name) errors.name = "required";
  if (actions.length === 0) errors.actions = "required";
  return errors;
}

interface SelectedAction {
  index: number;
  action: SceneAction;
}

/** Puts what an editor hands back in the place of the action that it was opened for, or at the end. */
export const writeSceneAction = ({ type, action }: ActionDraft, selected?: SelectedAction): AppThunk<void> =>
  sceneForm.update((values) => {
    const made = toSceneAction({ id: selected?.action.id ?? "", type, action });
    if (!made) return values;
    const actions = selected
      ? values.actions.map((old, index) => (index === selected.index ? made : old))
      : [...values.actions, made];
    return { ...values, actions };
  });

export const removeSceneAction = (removed: number): AppThunk<void> =>
  sceneForm.update((values) => ({
    ...values,
    actions: values.actions.filter((_, index) => index !== removed),
  }));
