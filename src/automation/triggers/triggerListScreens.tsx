/*
 * Lists the trigger types that the home can use and passes on the one that the user picks. Two
 * screens share the list and differ in what a pick does: one opens the trigger's editor after the
 * needed questions about location, the other puts the type into the store. The offered types come
 * from the account's dashboard, so the rows follow its changes.
 */
import { GAScreenItemID } from "@/api/analytics";
import { AutomationIconView } from "@/automation/shared/automationIcons";
import { updateNextAutomationTriggerType } from "@/automation/state";
import {
  type AutomationTriggerType,
  automationTriggerTypeExample,
  automationTriggerTypeName,
  isGeofenceTriggerType,
} from "@/model/automationTrigger";
import type { ScreenProps } from "@/navigation/params";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { askForLocationAlways } from "@/store/permissions";
import { getAccountDashboard } from "@/store/selectors";
import { CellGroup, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";

import { askForHomeLocation } from "../editor/askForHomeLocation";
import { offeredTriggerTypes } from "./offeredTriggerTypes";

function AutomationTriggerList({ onSelected }: { onSelected: (type: AutomationTriggerType) => void }) {
  const dashboard = useAppSelector(getAccountDashboard);
  // The examples use °C until a user with a unit of their own is known.
  const temp_unit = useAppSelector(({ account }) => account.user?.temp_unit ?? "c");
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        {offeredTriggerTypes(dashboard).map((type) => (
          <TwoLineTouchableCell
            description={automationTriggerTypeExample(type, { temp_unit })}
            itemId={GAScreenItemID.Automation_TriggerTypeList_Cell}
            key={type}
            label={automationTriggerTypeName(type)}
            leftElement={<AutomationIconView name={type} />}
            onPress={() => onSelected(type)}
            rightElement={<ChevronIcon />}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

export function AutomationsTriggerListScreen({ navigation }: ScreenProps<"AutomationTriggers">) {
  const dispatch = useAppDispatch();
  const open = async (triggerType: AutomationTriggerType) => {
    // Only geofence types need this permission, and a refusal leaves the user on the list.
    if (isGeofenceTriggerType(triggerType) && !(await dispatch(askForLocationAlways()))) return;
    // The user may have left the list while the permission was being asked for, so the focus is
    // tested first: without it neither the home's location is asked for nor the editor opened. A
    // truthy answer from askForHomeLocation also stops here.
    if (!navigation.isFocused() || dispatch(askForHomeLocation(triggerType))) return;
    navigation.navigate("AutomationTriggerEditWrap", { triggerType });
  };
  return <AutomationTriggerList onSelected={open} />;
}

/** This screen only stores the chosen type in the working copy. */
export function AutomationsTriggerListSelectableScreen() {
  const dispatch = useAppDispatch();
  return <AutomationTriggerList onSelected={(type) => dispatch(updateNextAutomationTriggerType(type))} />;
}
