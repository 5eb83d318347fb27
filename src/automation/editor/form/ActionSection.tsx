import { useState } from "react";
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import {
  AutomationActionCellWrapper,
  type EcoStartChange,
} from "@/automation/shared/actions/AutomationActionCell";
import { IntervalLevelTwoLineCell } from "@/automation/shared/intervalViews";
import { removeAutomationAction, updateAutomationAction } from "@/automation/state";
import { automationCanEnableEcoStart, settingsOf, toAirConAction } from "@/automation/state/ecoStart";
import { countActions } from "@/automation/state/workingCopy";
import { i18n } from "@/i18n";
import type { ApplianceBase } from "@/model/appliance";
import { AUTOMATION_MAX_ACTION_COUNT } from "@/model/automation";
import type { AutomationAction } from "@/model/automationAction";
import { useScreenNavigation } from "@/navigation/go";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { filterScenes, getAccountDashboard } from "@/store/selectors";
import { AddCell } from "@/ui/buttons";
import { CellGroup } from "@/ui/cells";
import { tell } from "@/ui/dialogs";
import { TWO_LINE_CELL_HEIGHT } from "@/ui/theme";

import { editorRouteOf } from "../../actions/editorRoutes";
import { RemovalTitle } from "./formParts";

interface ActionSectionProps {
  actions: AutomationAction[];
  /** These are the home's appliances that an action can act on. */
  appliances: ApplianceBase[];
  isShared: boolean;
}

export function ActionSection({ actions, appliances, isShared }: ActionSectionProps) {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const controls = useAppSelector((state) => getAccountDashboard(state).controls);
  const intervalLevel = useAppSelector(({ automation }) => automation.intervalLevel);
  const isFull = useAppSelector(({ automation }) => countActions(automation) >= AUTOMATION_MAX_ACTION_COUNT);
  const [isRemoving, setIsRemoving] = useState(false);

  const remove = (index: number) => {
    dispatch(removeAutomationAction(index));
    if (actions.length === 1) setIsRemoving(false);
  };

  /** An action whose target the home no longer has opens no editor. */
  const edit = (action: AutomationAction, index: number) => {
    if (action.type === "scene") {
      const scene = filterScenes(controls).find(({ id }) => id === action.action.scene.id);
      if (scene) navigation.navigate("AutomationSceneDetail", { scene });
      return;
    }
    const appliance = appliances.find(({ id }) => id === action.action.appliance.id);
    const route = appliance && editorRouteOf(appliance);
    if (route) navigation.navigate(route, { appliance, selected: { index } });
  };

  const changeEcoStart = ({ enabled, action, appliance, index }: EcoStartChange) => {
    const settings = settingsOf(action);
    if (enabled && !automationCanEnableEcoStart(settings))
      tell(i18n.t("This function is only available for warm and cool start-up."));
    else dispatch(updateAutomationAction(toAirConAction(appliance, settings, enabled), index));
  };

  return (
    <View>
      <RemovalTitle
        isEmpty={actions.length === 0}
        isRemoving={isRemoving}
        labels={["Edit action", "Exit action editing"]}
        onChange={setIsRemoving}
        title="ACTION"
      />
      <CellGroup>
        {actions.map((action, index) => (
          <AutomationActionCellWrapper
            action={action}
            appliances={appliances}
            index={index}
            isEdited={isRemoving}
            key={index}
            onEnableEcoStartChanged={changeEcoStart}
            onPress={() => (isRemoving ? remove(index) : edit(action, index))}
          />
        ))}
        {actions.length > 1 && (
          <IntervalLevelTwoLineCell
            intervalLevel={intervalLevel}
            onPress={() => navigation.navigate("AutomationIntervalLevelList")}
          />
        )}
        <AddCell
          style={{ height: TWO_LINE_CELL_HEIGHT }}
          isDisabled={isFull}
          itemId={
            GAScreenItemID[isShared ? "AutomationShared_AddAction_Button" : "Automation_AddAction_Button"]
          }
          label={i18n.t("Add action")}
          onPress={() => navigation.navigate("AutomationControlsScreen")}
        />
      </CellGroup>
    </View>
  );
}
