import { View } from "react-native";

import { Temperature, type TemperatureUnit } from "@/model/values";
import { BodyText, Caption1Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { getSensorValueTextColor } from "./alertLevels";
import { Card, type CardSize } from "./Card";
import { CARD_PADDING, cardWidth, fittingSize, numberStyle } from "./cardSizes";
import { HeatstrokeAlertLabel } from "./HeatstrokeAlertLabel";
import { OfflineCard } from "./OfflineCard";
import { SensorReadings } from "./SensorReadings";

interface WidgetOvraCardProps extends CardSize {
  name: string;
  temperature?: number;
  /** This is the unit that `temperature` is given in. */
  temperatureUnit: TemperatureUnit;
  humidity?: number;
  illumination?: number;
  heatstrokeAlertLevel?: unknown;
  online: boolean;
}

/** The stacked readings take this much of the card's width beside the temperature. */
const READINGS_WIDTH = 100;

export function WidgetOvraCard({
  name,
  temperature,
  temperatureUnit,
  humidity,
  illumination,
  heatstrokeAlertLevel,
  online,
  ...size
}: WidgetOvraCardProps) {
  const { elements } = useTheme().themeColors;
  if (!online) return <OfflineCard {...size} name={name} />;

  const { rootWidth, widgetWidthType } = size;
  const colors = getSensorValueTextColor(heatstrokeAlertLevel, elements);
  const isSmall = widgetWidthType === "compact_multiple";
  const hasReadings = humidity !== undefined || illumination !== undefined;
  const text =
    temperature === undefined ? "--" : new Temperature(temperature, temperatureUnit).stringWithUnit(1);
  const style = numberStyle(widgetWidthType, rootWidth);
  const room =
    cardWidth(widgetWidthType, rootWidth) - 2 * CARD_PADDING - (hasReadings && !isSmall ? READINGS_WIDTH : 0);

  return (
    <Card {...size} label={name}>
      <View
        style={{
          flexDirection: "row",
          alignItems: "center",
          justifyContent: "space-between",
          gap: 4,
          margin: CARD_PADDING,
        }}
      >
        <Caption1Text numberOfLines={1} style={{ flexShrink: 1 }} tone="secondary">
          {name}
        </Caption1Text>
        <HeatstrokeAlertLabel level={heatstrokeAlertLevel} />
      </View>
      <BodyText
        numberOfLines={1}
        style={[
          style,
          {
            position: "absolute",
            bottom: CARD_PADDING,
            [isSmall ? "right" : "left"]: CARD_PADDING,
            fontSize: fittingSize(text, style.fontSize, room),
            fontVariant: ["tabular-nums"],
            color: temperature === undefined ? elements.primary.highEmphasis : colors.temperature,
          },
        ]}
      >
        {text}
      </BodyText>
      {hasReadings && (
        <View
          style={[
            { position: "absolute", right: CARD_PADDING },
            isSmall ? { top: 44, left: CARD_PADDING } : { bottom: CARD_PADDING },
          ]}
        >
          <SensorReadings
            humidity={humidity}
            humidityColor={colors.humidity}
            illumination={illumination}
            inlineRoom={isSmall ? room : undefined}
          />
        </View>
      )}
    </Card>
  );
}
