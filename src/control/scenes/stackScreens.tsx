import { type ActionDraft, ActionTargetPicker, clickDraft } from "@/automation/shared/actions";
import { ActionEditor, isEditableType } from "@/automation/shared/editors/ActionEditor";
import { IntervalLevelListView } from "@/automation/shared/intervalViews";
import type { ApplianceBase } from "@/model/appliance";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

import { NavigationSceneForm } from "./NavigationSceneForm";
import { sceneEditFormSelector, sceneForm, writeSceneAction } from "./sceneForm";
import { SCENE_EDITORS, type SceneEditorRoute } from "./sceneScreens";

export const AddSceneScreen = () => <NavigationSceneForm />;

export const SceneEditScreen = ({ params }: ScreenProps<"SceneEdit">) => <NavigationSceneForm {...params} />;

export function SceneAppliancesListScreen({ navigation, params }: ScreenProps<"SceneAppliancesList">) {
  const dispatch = useAppDispatch();
  const pick = (appliance: ApplianceBase) => {
    if (!navigation.isFocused()) return;
    if (isEditableType(appliance.type))
      return navigation.navigate(SCENE_EDITORS[appliance.type], { appliance });
    dispatch(writeSceneAction(clickDraft(appliance)));
    navigation.goBack();
  };
  return <ActionTargetPicker onPick={pick} targets={params.appliances} />;
}

export function SceneActionScreen({ navigation, params }: ScreenProps<SceneEditorRoute>) {
  const dispatch = useAppDispatch();
  const { appliance, selected } = params;
  return (
    <ActionEditor
      appliance={appliance}
      edited={selected?.action.toJson() as ActionDraft | undefined}
      onSave={(draft) => {
        // A second press while the screen slides away would add the action twice.
        if (!navigation.isFocused()) return;
        dispatch(writeSceneAction(draft, selected));
        navigation.pop(selected ? 1 : 2);
      }}
    />
  );
}

export function SceneIntervalLevelListScreen({ navigation }: ScreenProps<"SceneIntervalLevelList">) {
  const dispatch = useAppDispatch();
  const current = useAppSelector((state) => sceneEditFormSelector(state, "intervalLevel"));
  return (
    <IntervalLevelListView
      current={current}
      onPress={(level) => {
        if (!navigation.isFocused()) return;
        dispatch(sceneForm.change("intervalLevel", level));
        navigation.goBack();
      }}
    />
  );
}
