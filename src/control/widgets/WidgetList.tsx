import type { ReactNode } from "react";
import { type LayoutChangeEvent, View } from "react-native";

import { i18n } from "@/i18n";
import type { Widget } from "@/model/home";
import { phone } from "@/platform/phone";
import { CellSeparator, TwoLineCell } from "@/ui/cells";
import { DeviceIcon } from "@/ui/icons";
import { DragHandle, ReorderableList, type ReorderableRow } from "@/ui/lists";
import { useTheme } from "@/ui/theme";
import { hapticFeedback } from "@/ui/utils";

import { BrandIcon } from "./BrandIcon";
import { widgetKey } from "./widgetKey";

interface WidgetListProps {
  data: Widget[];
  scrollEnabled: boolean;
  onUpdateOrder: (data: Widget[]) => void;
  onLayoutFlatListEvent: (event: LayoutChangeEvent) => void;
}

const lightImpact = () => hapticFeedback("impactLight");

export function WidgetList({ data, scrollEnabled, onUpdateOrder, onLayoutFlatListEvent }: WidgetListProps) {
  const { themeCellStyle } = useTheme();
  return (
    <ReorderableList
      autoScrollSpeed={phone.os === "android" ? 12 : undefined}
      data={data}
      keyExtractor={widgetKey}
      onDragBegin={lightImpact}
      onDragEnd={onUpdateOrder}
      onDropPlaceChange={lightImpact}
      onLayout={onLayoutFlatListEvent}
      renderItem={(row) => <WidgetRow {...row} isOnlyOne={data.length === 1} />}
      scrollEnabled={scrollEnabled}
      style={[themeCellStyle.roundRect, { flexShrink: 1 }]}
    />
  );
}

function WidgetRow({ item, isOnlyOne, ...row }: ReorderableRow<Widget> & { isOnlyOne: boolean }) {
  const name = item.type === "ovra" ? item.payload.device.name : i18n.t("Energy Saved");
  const handle = <DragHandle {...row} disabled={isOnlyOne} rowName={name} />;
  return (
    <RowFrame isActive={row.isActive}>
      {item.type === "ovra" ? (
        <TwoLineCell
          description={item.payload.device.firmware_version}
          label={name}
          leftElement={<DeviceIcon device={item.payload.device} iconSize={32} />}
          rightElement={handle}
        />
      ) : (
        <TwoLineCell label={name} leftElement={<BrandIcon size={32} />} rightElement={handle} />
      )}
    </RowFrame>
  );
}

function RowFrame({ isActive, children }: { isActive: boolean; children: ReactNode }) {
  const { overlay } = useTheme().themeColors;
  if (isActive)
    return (
      <View style={{ marginBottom: -1, borderRadius: 16, backgroundColor: overlay.overlay100 }}>
        {children}
      </View>
    );
  return (
    <View style={{ marginBottom: -1 }}>
      {children}
      <View style={{ position: "absolute", right: 0, bottom: 0, left: 0, opacity: 0.5 }}>
        <CellSeparator />
      </View>
    </View>
  );
}
