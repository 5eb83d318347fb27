/*
 * Lets the user add an action to the automation being edited or replace one. A choice in the list
 * of controls leads to the detail of a scene, to the editor of an appliance or, without an editor
 * route, straight to a new action. Drafts become automation actions through `toAction`, and the
 * add or update goes through the function from `useWriteToForm`. An Eco Start action is turned
 * into a plain draft for the editor and gets its special treatment again on saving.
 */
import { useState } from "react";

import {
  type ActionDraft,
  ActionTargetPicker,
  clickDraft,
  draftOf,
  SceneActionCell2,
} from "@/automation/shared/actions";
import { ActionEditor } from "@/automation/shared/editors/ActionEditor";
import { addAutomationAction, updateAutomationAction } from "@/automation/state";
import { automationCanEnableEcoStart, settingsOf, toAirConAction } from "@/automation/state/ecoStart";
import { i18n } from "@/i18n";
import { type ApplianceBase, isActionableAppliance } from "@/model/appliance";
import { type AutomationAction, toAutomationAction } from "@/model/automationAction";
import type { ControlItem } from "@/model/home";
import { Scene } from "@/model/scene";
import type { ScreenProps } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { useAppSelector } from "@/store/hooks";
import { filterActionableAppliances, getAccountDashboard } from "@/store/selectors";
import { CellGroup, SectionTitle } from "@/ui/cells";
import { SaveButton } from "@/ui/header";
import { Screen } from "@/ui/screen";
import { useHeader } from "@/ui/stack";

import { useWriteToForm } from "../editor/useWriteToForm";
import type { ActionEditorParams } from "../params";
import { editorRouteOf } from "./editorRoutes";

const useControls = () => useAppSelector((state) => getAccountDashboard(state).controls);

const toAction = ({ type, action }: ActionDraft, id = "") =>
  toAutomationAction({ id, type, action }) as AutomationAction;

/**
 * An empty array makes `flatMap` drop an item, so filtering and unwrapping the payload are one
 * step and the order is kept.
 */
const targetsOf = (controls: ControlItem[]) =>
  controls.flatMap((item): (ApplianceBase | Scene)[] =>
    item.type === "scene" || (item.type === "appliance" && isActionableAppliance(item.payload.type))
      ? [item.payload]
      : [],
  );

export function AutomationControlsScreen({ navigation }: ScreenProps<"AutomationControlsScreen">) {
  const write = useWriteToForm();
  const controls = useControls();
  // The tiles stay in their places while the user chooses.
  const [targets] = useState(() => targetsOf(controls));
  const pick = (target: ApplianceBase | Scene) => {
    // After a first tap has opened another screen, this one is no longer focused. Further taps
    // then end here instead of opening a second screen or adding a second action.
    if (!navigation.isFocused()) return;
    if (target instanceof Scene)
      return navigation.navigate("AutomationSceneDetail", { scene: target, saveButton: true });
    const route = editorRouteOf(target);
    // An appliance without an editor route has no screen to open, so its click draft is added at
    // once.
    if (route) navigation.navigate(route, { appliance: target });
    else write(addAutomationAction(toAction(clickDraft(target))));
  };
  return <ActionTargetPicker onPick={pick} targets={targets} />;
}

export function AutomationSceneDetailScreen({ params }: ScreenProps<"AutomationSceneDetail">) {
  const { scene, saveButton } = params;
  const write = useWriteToForm();
  // The scene's actions name their appliance by id. If it isn't among these, `find` gives
  // undefined and the cell has to do without it.
  const appliances = filterActionableAppliances(useControls());
  const save = () =>
    write(addAutomationAction(toAction({ type: "scene", action: { scene: scene.toJson() } })));
  // Without `saveButton` the scene can be looked at but not added.
  useHeader({ right: saveButton ? <SaveButton onPress={save} /> : null });
  return (
    <Screen>
      <SectionTitle label={i18n.t("APPLIANCES")} />
      <CellGroup>
        {scene.actions.map((action, index) => (
          <SceneActionCell2
            action={action}
            appliance={appliances.find(({ id }) => id === action.action.appliance.id)}
            key={index}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

/** The editors don't handle Eco Start, so they get its settings as a plain air-conditioner action. */
const toDraft = (action: AutomationAction, appliance: ApplianceBase): ActionDraft =>
  action.type === "slowstart_aircon"
    ? draftOf("aircon", appliance, { params: settingsOf(action).toJson() })
    : { type: action.type, action: action.action.toJson() };

/**
 * Only the second button calls `save`. The first has no handler, so nothing is written and the
 * user's draft stays in the editor.
 */
function askToDropEcoStart(save: () => void): void {
  Alert.alert(
    "",
    i18n.t(
      "Slow Start function is only available for warm and cool start-up. Do you want to disable Slow Start and save?",
    ),
    [{ text: i18n.t("Keep editing") }, { text: i18n.t("Save"), onPress: save }],
  );
}

/** This one screen serves the routes of all kinds of appliance. A replaced action keeps its id and place. */
export function AutomationActionScreen({ params }: { params: ActionEditorParams }) {
  const { appliance, selected } = params;
  const write = useWriteToForm();
  // Without `selected` this is undefined, which means that a new action is being added.
  const edited = useAppSelector(({ automation }) => selected && automation.actions[selected.index]);
  const put = (action: AutomationAction) =>
    write(selected ? updateAutomationAction(action, selected.index) : addAutomationAction(action));

  // Only an Eco Start action that comes back as a plain air-conditioner action needs a decision;
  // any other is stored as it is. If the new settings still allow Eco Start, the action is built
  // again with the old id. If they don't, the user is asked first, and agreeing stores the plain
  // action, which ends Eco Start.
  const save = (draft: ActionDraft) => {
    const action = toAction(draft, edited?.id);
    if (edited?.type !== "slowstart_aircon" || action.type !== "aircon") put(action);
    else if (automationCanEnableEcoStart(settingsOf(action)))
      put(toAirConAction(appliance, settingsOf(action), true, edited.id));
    else askToDropEcoStart(() => put(action));
  };
  return <ActionEditor appliance={appliance} edited={edited && toDraft(edited, appliance)} onSave={save} />;
}
