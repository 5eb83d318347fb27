import { useState } from "react";

import { isEditableType } from "@/automation/shared/editors/ActionEditor";
import { deleteScene } from "@/control/state";
import { i18n } from "@/i18n";
import { type ApplianceBase, type ApplianceGroupBase, isActionableAppliance } from "@/model/appliance";
import type { Scene, SceneAction } from "@/model/scene";
import { closeFlow, useScreenNavigation } from "@/navigation/go";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { FormScope, useForm } from "@/store/form";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { filterActionableAppliances, filterScenes, getAccountDashboard } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { askToConfirm, tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useOpened } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { SceneEditForm } from "./SceneEditForm";
import { sceneForm, toFormValues, validateScene } from "./sceneForm";
import { contentOf, createSceneSaver } from "./sceneSaver";
import { SCENE_EDITORS } from "./sceneScreens";

interface NavigationSceneFormProps {
  /** A new scene has no stored record. */
  scene?: Scene;
  appliances?: (ApplianceBase | ApplianceGroupBase)[];
}

const isActionable = (one: ApplianceBase | ApplianceGroupBase): one is ApplianceBase =>
  isActionableAppliance(one.type);

export function NavigationSceneForm({ scene: tapped, appliances: given = [] }: NavigationSceneFormProps) {
  const navigation = useScreenNavigation();
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  const stored = filterScenes(controls).find(({ id }) => id === tapped?.id);
  const values = useAppSelector(sceneForm.values);
  const isChanged = (from?: Scene) => !values || contentOf(values) !== contentOf(toFormValues(from));
  const scene = useOpened(tapped, stored, isChanged);
  const handedOver = given.filter(isActionable);
  const appliances = handedOver.length > 0 ? handedOver : filterActionableAppliances(controls);
  const scope = useSceneForm(scene);
  const askRemoval = useRemoval();

  const onActionPressed = (index: number, action: SceneAction, appliance: ApplianceBase) => {
    if (isEditableType(appliance.type))
      navigation.navigate(SCENE_EDITORS[appliance.type], { appliance, selected: { index, action } });
  };

  return (
    <Screen>
      <FormScope scope={scope}>
        <SceneEditForm
          appliances={appliances}
          onActionPressed={onActionPressed}
          onAddAppliancePressed={() => navigation.navigate("SceneAppliancesList", { appliances })}
          onIntervalLevelPressed={() => navigation.navigate("SceneIntervalLevelList")}
          onRemovePressed={scene && (() => askRemoval(scene))}
        />
      </FormScope>
    </Screen>
  );
}

function tellFailure(failure: unknown): void {
  const message = failure instanceof Error ? failure.message : "";
  tell({ title: message || i18n.t("Network Error") });
}

/** Opens the form in the store, and puts the button that saves it into the header. */
function useSceneForm(scene: Scene | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { run } = useRequest({ onFailure: tellFailure });
  const [save] = useState(createSceneSaver);
  const errors = useAppSelector(sceneForm.errors);
  const canSave = errors !== undefined && Object.keys(errors).length === 0;
  useHeader({ right: <SaveButton disabled={!canSave} onPress={() => void dispatch(sceneForm.submit())} /> });
  return useForm(sceneForm, {
    initialValues: toFormValues(scene),
    followsInitialValues: true,
    validate: validateScene,
    onSubmit: async (values) => {
      // The sheet also closes when something has opened in front of it meanwhile.
      if (await run({ write: () => dispatch(save(values, scene)) })) closeFlow(navigation);
    },
  }).scope;
}

function useRemoval() {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const remove = (scene: Scene) =>
    run({
      write: () => dispatch(deleteScene(scene)),
      refresh: () => voiceShortcuts.deleteScene(scene),
      leave: () => closeFlow(navigation),
    });
  return (scene: Scene) =>
    askToConfirm(
      { message: i18n.t("Delete {{name}}?", { name: scene.name }), label: i18n.t("Yes, delete") },
      () => remove(scene),
    );
}
