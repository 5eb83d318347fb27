import { type TextStyle, View, type ViewStyle } from "react-native";

import { i18n, isJapanese } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { formatHumidity } from "@/model/values";
import { Icon } from "@/ui/icons";
import { DescriptionBoldText, DescriptionText, typeScale } from "@/ui/text";
import { useTheme } from "@/ui/theme";

type Layout = "stacked" | "inline" | "narrow" | "tiny";

interface ReadingProps {
  glyph: IconName;
  label: string;
  labelColor: string;
  value: string;
  valueColor: string;
  layout: Layout;
}

const GLYPH_SIZE = 14;
/** The labels are wide enough for the values of both rows to line up. */
const INLINE_LABEL_WIDTH = isJapanese() ? 68 : 94;
const INLINE_VALUE_WIDTH = 34;

/** On small phones the label's full width would push the value off the card. */
function layoutIn(inlineRoom: number | undefined): Layout {
  if (inlineRoom === undefined) return "stacked";
  if (inlineRoom >= INLINE_LABEL_WIDTH + INLINE_VALUE_WIDTH) return "inline";
  return inlineRoom > 100 ? "narrow" : "tiny";
}

/** Japanese letters fill their line, so a small label keeps the line height of its value. */
const { lineHeight } = typeScale.description;

const row = { flexDirection: "row", alignItems: "center" } as const;

const looks = {
  stacked: {
    frame: {},
    label: { gap: 4 },
    text: typeScale.description,
    value: { marginLeft: GLYPH_SIZE + 4 },
  },
  inline: {
    frame: row,
    label: { gap: 4, width: INLINE_LABEL_WIDTH },
    text: typeScale.description,
    value: {},
  },
  narrow: {
    frame: { ...row, justifyContent: "space-between" },
    label: { gap: 2, flexShrink: 1 },
    text: { ...typeScale.caption2, lineHeight },
    value: {},
  },
  tiny: {
    frame: { ...row, justifyContent: "space-between" },
    label: { gap: 2, flexShrink: 1 },
    text: { ...typeScale.caption3, lineHeight },
    value: {},
  },
} satisfies Record<Layout, { frame: ViewStyle; label: ViewStyle; text: TextStyle; value: TextStyle }>;

function Reading({ glyph, label, labelColor, value, valueColor, layout }: ReadingProps) {
  const look = looks[layout];
  return (
    <View style={look.frame}>
      <View style={[row, look.label]}>
        <Icon color={labelColor} name={glyph} size={GLYPH_SIZE} />
        <DescriptionText numberOfLines={1} style={[look.text, { flexShrink: 1, color: labelColor }]}>
          {label}
        </DescriptionText>
      </View>
      <DescriptionBoldText
        numberOfLines={1}
        style={[look.value, { color: valueColor, fontVariant: ["tabular-nums"] }]}
      >
        {value}
      </DescriptionBoldText>
    </View>
  );
}

interface SensorReadingsProps {
  humidity?: number;
  humidityColor: string;
  illumination?: number;
  /** Given a width, a label and its value share one line. Otherwise the value stands below its label. */
  inlineRoom?: number;
}

export function SensorReadings({ humidity, humidityColor, illumination, inlineRoom }: SensorReadingsProps) {
  const layout = layoutIn(inlineRoom);
  const { brand, elements } = useTheme().themeColors;
  return (
    <View style={{ gap: layout === "stacked" ? 8 : 0 }}>
      {humidity !== undefined && (
        <Reading
          glyph={IconName.ControlsModeDry}
          layout={layout}
          label={i18n.t("Humidity")}
          labelColor={brand.blue.blue300}
          value={formatHumidity(humidity)}
          valueColor={humidityColor}
        />
      )}
      {illumination !== undefined && (
        <Reading
          glyph={IconName.TurnUpLight}
          layout={layout}
          label={i18n.t("Illumination")}
          labelColor={brand.sand.sand500}
          value={String(illumination)}
          valueColor={elements.primary.mediumEmphasis}
        />
      )}
    </View>
  );
}
