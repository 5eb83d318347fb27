/*
 * Draws one bordered cell of the water heater's dashboard, with a label on top, large figures in
 * the middle and an icon below. The device class picks a set of sizes, and the length of the text
 * decides whether the figures shrink.
 */
import { StyleSheet, View } from "react-native";

import { Icon, type IconName } from "@/ui/icons";
import { useSizeClasses } from "@/ui/layout";
import { DescriptionText, ExtraLargeText, Title3Text } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface ItemCellProps {
  label: string;
  text: string;
  subText?: string;
  icon: IconName;
}

/**
 * The boxes have a maximum width and no fixed one, so that cells in a row can share a narrow
 * screen through flex.
 */
const SIZES = {
  phone: { box: { maxWidth: 104, height: 164 }, figures: 40, subFigures: 20, glyph: 24 },
  tablet: { box: { maxWidth: 156, height: 245 }, figures: 60, subFigures: 34, glyph: 36 },
};

export function EchonetLiteApplianceDashboardItemCell({ label, text, subText = "", icon }: ItemCellProps) {
  const { elements } = useTheme().themeColors;
  const { box, figures, subFigures, glyph } = SIZES[useSizeClasses().isTablet ? "tablet" : "phone"];
  // An amount like "180/240" fits into the box only in smaller figures.
  const scale = text.length + subText.length > 4 ? 0.68 : 1;
  // On a phone "42°" keeps size 40, while "180" with "/240" has 7 characters and drops to 27.2 and
  // 13.6.
  const type = (size: number) => ({ fontSize: scale * size, lineHeight: 1.2 * scale * size });
  // The height of the middle part follows the unscaled size, 72 on a phone, so labels and icons of
  // neighbouring cells stay level when only one of them shrinks.
  return (
    <View style={[styles.cell, box, { borderColor: elements.divider }]}>
      <DescriptionText style={{ textAlign: "center" }} tone="secondary">
        {label}
      </DescriptionText>
      <View style={{ height: 1.8 * figures, justifyContent: "center" }}>
        <ExtraLargeText style={type(figures)}>
          {text}
          <Title3Text style={type(subFigures)}>{subText}</Title3Text>
        </ExtraLargeText>
      </View>
      <Icon color={elements.primary.highEmphasis} name={icon} size={glyph} />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: "center", justifyContent: "center", borderWidth: 2, borderRadius: 24 },
});
