import { StyleSheet, View } from "react-native";

import { i18n, isJapanese } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { formatHumidity } from "@/model/values";
import { Icon } from "@/ui/icons";
import { Caption2Text, Caption3Text, DescriptionBoldText, DescriptionText, type TextView } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface ReadingProps {
  glyph: IconName;
  label: string;
  labelColor: string;
  value: string;
  valueColor: string;
}

const GLYPH_SIZE = 14;
const GLYPH_GAP = 4;
/** So wide that the values of both rows stand below each other. */
const INLINE_LABEL_WIDTH = isJapanese() ? 68 : 94;
const INLINE_VALUE_WIDTH = 34;

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" } });

const Value = ({ value, valueColor }: Pick<ReadingProps, "value" | "valueColor">) => (
  <DescriptionBoldText numberOfLines={1} style={{ color: valueColor, fontVariant: ["tabular-nums"] }}>
    {value}
  </DescriptionBoldText>
);

const StackedReading = ({ glyph, label, labelColor, ...value }: ReadingProps) => (
  <View>
    <View style={[styles.row, { gap: GLYPH_GAP }]}>
      <Icon color={labelColor} name={glyph} size={GLYPH_SIZE} />
      <DescriptionText style={{ color: labelColor }}>{label}</DescriptionText>
    </View>
    <View style={{ marginLeft: GLYPH_SIZE + GLYPH_GAP }}>
      <Value {...value} />
    </View>
  </View>
);

const InlineReading = ({ glyph, label, labelColor, ...value }: ReadingProps) => (
  <View style={styles.row}>
    <View style={[styles.row, { gap: GLYPH_GAP, width: INLINE_LABEL_WIDTH }]}>
      <Icon color={labelColor} name={glyph} size={GLYPH_SIZE} />
      <DescriptionText style={{ color: labelColor }}>{label}</DescriptionText>
    </View>
    <Value {...value} />
  </View>
);

/** For phones on which the label's full width would push the value off the card. */
const narrowReading = (LabelText: TextView) =>
  function NarrowReading({ glyph, label, labelColor, ...value }: ReadingProps) {
    return (
      <View style={[styles.row, { justifyContent: "space-between" }]}>
        <View style={[styles.row, { gap: 2, flexShrink: 1 }]}>
          <Icon color={labelColor} name={glyph} size={GLYPH_SIZE} />
          <LabelText numberOfLines={1} style={{ flexShrink: 1, color: labelColor }}>
            {label}
          </LabelText>
        </View>
        <Value {...value} />
      </View>
    );
  };
const NarrowReading = narrowReading(Caption2Text);
const TinyReading = narrowReading(Caption3Text);

function readingFor(inlineRoom: number | undefined) {
  if (inlineRoom === undefined) return StackedReading;
  if (inlineRoom >= INLINE_LABEL_WIDTH + INLINE_VALUE_WIDTH) return InlineReading;
  return inlineRoom > 100 ? NarrowReading : TinyReading;
}

interface SensorReadingsProps {
  humidity?: number;
  humidityColor: string;
  illumination?: number;
  /** The width for a label and its value on one line; without it the value stands below its label. */
  inlineRoom?: number;
}

export function SensorReadings({ humidity, humidityColor, illumination, inlineRoom }: SensorReadingsProps) {
  const Reading = readingFor(inlineRoom);
  const { brand, elements } = useTheme().themeColors;
  return (
    <View style={{ gap: inlineRoom === undefined ? 8 : 0 }}>
      {humidity !== undefined && (
        <Reading
          glyph={IconName.ControlsModeDry}
          label={i18n.t("Humidity")}
          labelColor={brand.blue.blue300}
          value={formatHumidity(humidity)}
          valueColor={humidityColor}
        />
      )}
      {illumination !== undefined && (
        <Reading
          glyph={IconName.TurnUpLight}
          label={i18n.t("Illumination")}
          labelColor={brand.sand.sand500}
          value={String(illumination)}
          valueColor={elements.primary.mediumEmphasis}
        />
      )}
    </View>
  );
}
