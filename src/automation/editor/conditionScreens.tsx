import { GAScreenItemID } from "@/api/analytics";
import { IntervalLevelListView } from "@/automation/shared/intervalViews";
import { updateAutomationIntervalLevel } from "@/automation/state";
import { AutomationFilterTypeValues, getAutomationFilterTypeName } from "@/model/automation";
import { leaveOnce } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { CellGroup, ChoiceCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";

import { useWriteToForm } from "./useWriteToForm";

export function HomeStaySettingScreen({ params, navigation }: ScreenProps<"HomeStaySetting">) {
  const choose = (type: string) => {
    params.setAutomationFilterType(type);
    leaveOnce(navigation);
  };
  return (
    <Screen>
      <CellGroup style={{ marginTop: 24 }}>
        {AutomationFilterTypeValues.map((type) => (
          <ChoiceCell
            disabled={type === params.selected}
            isSelected={type === params.selected}
            itemId={GAScreenItemID.AutomationFilter_Item_Cell}
            key={type}
            label={getAutomationFilterTypeName(type)}
            onPress={() => choose(type)}
          />
        ))}
      </CellGroup>
    </Screen>
  );
}

export function AutomationIntervalLevelListScreen() {
  const write = useWriteToForm();
  const current = useAppSelector(({ automation }) => automation.intervalLevel);
  return (
    <IntervalLevelListView
      current={current}
      onPress={(level) => write(updateAutomationIntervalLevel(level))}
    />
  );
}
