import { startTransition, useEffect, useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";

import { i18n } from "@/i18n";
import { DeviceCapability } from "@/model/device";
import type { Widget, WidgetOvra } from "@/model/home";
import { IconName } from "@/model/iconNames";
import type { TemperatureUnit } from "@/model/values";
import { useAppSelector } from "@/store/hooks";
import { Icon } from "@/ui/icons";
import { calculateScreenHorizontalMargin, ScreenType } from "@/ui/layout";
import { Touchable } from "@/ui/press";
import { ErrorBoundary } from "@/ui/screen/ErrorBoundary";
import { useTheme } from "@/ui/theme";

import { Card, type CardSize } from "./cards/Card";
import { slotWidth } from "./cards/cardSizes";
import { WidgetOvraCard } from "./cards/WidgetOvraCard";
import { WidgetSaveAcEnergyCard } from "./cards/WidgetSaveAcEnergyCard";
import { widgetKey } from "./widgetKey";

interface WidgetStripProps {
  screenType: ScreenType;
  rootWidth: number;
  widgets: readonly Widget[];
  onPressReorder: () => void;
}

/** The strip shows the home's sensors and savings above the grid of appliances. */
export function WidgetStrip({ screenType, rootWidth, widgets, onPressReorder }: WidgetStripProps) {
  const margin = calculateScreenHorizontalMargin(screenType);
  const isTablet = screenType === ScreenType.Tablet;
  const [first] = widgets;
  if (!first) return null;
  return (
    <View style={{ marginBottom: 24 }}>
      {widgets.length > 1 && (
        <View style={{ marginHorizontal: margin, marginBottom: isTablet ? 24 : 18 }}>
          <ReorderButton onPress={onPressReorder} />
        </View>
      )}
      {isTablet ? (
        <CardList margin={margin} rootWidth={rootWidth} widgets={widgets} widgetWidthType="regular" />
      ) : widgets.length === 1 ? (
        <View style={{ marginHorizontal: margin }}>
          <WidgetCard rootWidth={rootWidth} widget={first} widgetWidthType="compact_single" />
        </View>
      ) : (
        <CardList
          margin={margin}
          rootWidth={rootWidth / 2}
          widgets={widgets}
          widgetWidthType="compact_multiple"
        />
      )}
    </View>
  );
}

function ReorderButton({ onPress }: { onPress: () => void }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <Touchable
      aria-label={i18n.t("Reorder status")}
      hitSlop={12}
      onPress={onPress}
      pressedOpacity={0.2}
      style={{ alignSelf: "flex-end", alignItems: "center", justifyContent: "center", width: 32, height: 18 }}
    >
      <Icon color={primary.highEmphasis} name={IconName.Reorder} size={16} />
    </Touchable>
  );
}

interface CardListProps extends CardSize {
  margin: number;
  widgets: readonly Widget[];
}

/** This many cards are rendered beyond each edge of the window. */
const CARDS_AHEAD = 4;

/** At first only the cards in the window are rendered, and a moment later also those near it. */
function useCardsNearWindow(width: number) {
  const window = useWindowDimensions();
  const [ahead, setAhead] = useState(0);
  const [first, setFirst] = useState(0);
  useEffect(() => startTransition(() => setAhead(CARDS_AHEAD)), []);
  const last = first + Math.floor(window.width / width);
  return {
    isNear: (index: number) => index >= first - ahead && index <= last + ahead,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setFirst(Math.floor(nativeEvent.contentOffset.x / width)),
  };
}

function CardList({ margin, widgets, ...size }: CardListProps) {
  const width = slotWidth(size.rootWidth);
  const { isNear, onScroll } = useCardsNearWindow(width);
  const isPaged = size.widgetWidthType === "compact_multiple";
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={{ paddingLeft: margin, paddingRight: margin - 8 }}
      decelerationRate="fast"
      horizontal
      onScroll={onScroll}
      pagingEnabled={isPaged}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      snapToInterval={isPaged ? width : undefined}
      style={[{ flexGrow: 0 }, { scrollPaddingLeft: margin } as ViewStyle]}
    >
      {widgets.map((widget, index) => (
        <View key={widgetKey(widget, index)} style={{ width }}>
          {isNear(index) && <WidgetCard {...size} widget={widget} />}
        </View>
      ))}
    </ScrollView>
  );
}

// The props are named one by one: a rest object would be new at each render, and each reading would render all
// cards.
function WidgetCard({ widget, rootWidth, widgetWidthType }: CardSize & { widget: Widget }) {
  const size = { rootWidth, widgetWidthType };
  return (
    <ErrorBoundary fallback={<Card {...size} />} name="widget card">
      {renderItem(widget, size)}
    </ErrorBoundary>
  );
}

function renderItem(widget: Widget, size: CardSize) {
  switch (widget.type) {
    case "ovra":
      return <RenderWidgetOvra {...size} widget={widget} />;
    case "save_ac_energy":
      return <WidgetSaveAcEnergyCard {...size} widget={widget} />;
    default:
      return null;
  }
}

function RenderWidgetOvra({ widget, ...size }: CardSize & { widget: WidgetOvra }) {
  const temperatureUnit = useAppSelector(({ account }): TemperatureUnit => account.user?.temp_unit ?? "c");
  const { device } = widget.payload;
  const hasHumidity = device.capabilityIncludes(DeviceCapability.HasHumiditySensor);
  return (
    <WidgetOvraCard
      {...size}
      heatstrokeAlertLevel={device.heatstroke_alert?.level}
      humidity={hasHumidity ? device.newestHumidity() : undefined}
      illumination={hasHumidity ? device.newestIllumination() : undefined}
      name={device.name}
      online={device.online ?? true}
      temperature={device.newestTemperature()}
      temperatureUnit={temperatureUnit}
    />
  );
}
