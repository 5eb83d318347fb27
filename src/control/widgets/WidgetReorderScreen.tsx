import { useState } from "react";
import { View } from "react-native";

import type { Widget } from "@/model/home";
import { updateWidgetOrder } from "@/store/actions/editing";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import { WidgetList } from "./WidgetList";

const ROW_DISTANCE = 79;

export function WidgetReorderScreen() {
  const { background } = useTheme().themeColors.surface;
  const widgets = useAppSelector((state) => getAccountDashboard(state).widgets);
  // From here on only the user changes the order; a dashboard that arrives meanwhile doesn't.
  const [data, setData] = useState(widgets);
  const [loading, setLoading] = useState(false);
  const [scrollEnabled, setScrollEnabled] = useState(false);
  const dispatch = useAppDispatch();

  const save = async (order: Widget[]) => {
    setLoading(true);
    setData(order);
    await dispatch(updateWidgetOrder(order)).catch(showAPIAlert);
    setLoading(false);
  };

  return (
    <View style={{ flex: 1, padding: 16, paddingBottom: 32, backgroundColor: background }}>
      <LoadingOverlay visible={loading} />
      <WidgetList
        data={data}
        onLayoutFlatListEvent={({ nativeEvent }) =>
          setScrollEnabled(nativeEvent.layout.height < data.length * ROW_DISTANCE)
        }
        onUpdateOrder={(order) => void save(order)}
        scrollEnabled={scrollEnabled}
      />
    </View>
  );
}
