import { useState } from "react";

import type { Widget } from "@/model/home";
import { updateWidgetOrder } from "@/store/actions/editing";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { column, Screen } from "@/ui/screen";

import { WidgetList } from "./WidgetList";

const ROW_DISTANCE = 79;

export function WidgetReorderScreen() {
  const widgets = useAppSelector((state) => getAccountDashboard(state).widgets);
  // From here on only the user changes the order; a dashboard that arrives meanwhile doesn't.
  const [data, setData] = useState(widgets);
  const { run } = useRequest();
  const [scrollEnabled, setScrollEnabled] = useState(false);
  const dispatch = useAppDispatch();

  const save = (order: Widget[]) => {
    setData(order);
    return run({ write: () => dispatch(updateWidgetOrder(order)) });
  };

  return (
    <Screen contentStyle={[column, { paddingTop: 16, marginBottom: 32 }]} scroll={false}>
      <WidgetList
        data={data}
        onLayoutFlatListEvent={({ nativeEvent }) =>
          setScrollEnabled(nativeEvent.layout.height < data.length * ROW_DISTANCE)
        }
        onUpdateOrder={(order) => void save(order)}
        scrollEnabled={scrollEnabled}
      />
    </Screen>
  );
}
