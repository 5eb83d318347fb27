import { useState } from "react";
import { View } from "react-native";

import { AutomationIconView } from "@/automation/shared/automationIcons";
import type { Automation } from "@/model/automation";
import { phone } from "@/platform/phone";
import { updateAutomationOrder } from "@/store/actions/automations";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellSeparator, TwoLineCell } from "@/ui/cells";
import { DragHandle, ReorderableList, type ReorderableRow } from "@/ui/lists";
import { column, Screen } from "@/ui/screen";
import { createStack } from "@/ui/stack";
import { ONE_LINE_CELL_HEIGHT, useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

const tap = () => hapticFeedback("impactLight");

function Row({ item, index, isActive, dragHandlers, moveBy }: ReorderableRow<Automation>) {
  const type = item.triggers[0]?.type;
  return (
    <View>
      <View style={(index === 0 || isActive) && { opacity: 0 }}>
        <CellSeparator />
      </View>
      <TwoLineCell
        label={item.name}
        leftElement={<AutomationIconView name={type} />}
        rightElement={
          <DragHandle dragHandlers={dragHandlers} isActive={isActive} moveBy={moveBy} rowName={item.name} />
        }
        style={{ minHeight: ONE_LINE_CELL_HEIGHT }}
      />
    </View>
  );
}

/** Every drop is saved at once. The rows stay as they were dropped, even if the store changes meanwhile. */
function AutomationReorderScreen() {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const { themeCellStyle } = useTheme();
  const [automations] = useState(useAppSelector(({ account }) => account.rules.home_appliances));
  return (
    <Screen contentStyle={[column, { paddingTop: 16, marginBottom: 32 }]} scroll={false}>
      <View style={[themeCellStyle.roundRect, { flexShrink: 1 }]}>
        <ReorderableList
          autoScrollSpeed={phone.os === "android" ? 12 : undefined}
          data={automations}
          keyExtractor={({ id }) => `automation-${id}`}
          onDragBegin={tap}
          onDragEnd={(order) => void run({ write: () => dispatch(updateAutomationOrder(order)) })}
          onDropPlaceChange={tap}
          renderItem={(row) => <Row {...row} />}
        />
      </View>
    </Screen>
  );
}

export default createStack({ AutomationReorder: { screen: AutomationReorderScreen, title: "Re-order" } });
