/*
 * Shows an automation's interval level as a cell, in a one-line or a two-line form, and offers the
 * list from which a level is chosen. Nothing here stores the level: it comes in through props, and
 * a choice goes out through `onPress`. The texts for all of them come from `intervalLevelString`.
 */
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { IntervalLevel, intervalLevelString } from "@/model/automation";
import { CellSeparator, OneLineCell, OneLineTouchableCell, TwoLineTouchableCell } from "@/ui/cells";
import { CheckIcon, ChevronIcon } from "@/ui/icons";
import { adaptiveStyle, SafeAreaView, useSizeClasses } from "@/ui/layout";
import { BodyText } from "@/ui/text";
import { CommonColors, useTheme } from "@/ui/theme";

interface IntervalLevelCellProps {
  intervalLevel?: number;
  /**
   * Both cells drop the chevron when this is set. The one-line cell also mutes the level's colour,
   * and the two-line cell disables its press and highlight.
   */
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Whoever lets the user change the level puts a touchable around it. */
export function IntervalLevelCell({ intervalLevel, readonly, style }: IntervalLevelCellProps) {
  const { mediumEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <OneLineCell
      label={i18n.t("Interval")}
      rightElement={
        <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
          <BodyText style={{ color: readonly ? mediumEmphasis : CommonColors.action }}>
            {intervalLevelString(intervalLevel)}
          </BodyText>
          {!readonly && <ChevronIcon />}
        </View>
      }
      style={style}
    />
  );
}

/**
 * Unlike the one-line cell, this one takes the press itself and needs no touchable around it.
 */
export const IntervalLevelTwoLineCell = ({
  intervalLevel,
  readonly,
  onPress,
  style,
}: IntervalLevelCellProps & { onPress?: () => void }) => (
  <TwoLineTouchableCell
    description={intervalLevelString(intervalLevel)}
    isHighlightAndPressDisabled={readonly}
    itemId={GAScreenItemID.Automation_Interval_Cell}
    label={i18n.t("Interval")}
    onPress={onPress}
    rightElement={!readonly && <ChevronIcon />}
    style={style}
  />
);

interface IntervalLevelListViewProps {
  /**
   * Without a current level no row is checked and every row can be pressed.
   */
  current?: number;
  onPress: (level: IntervalLevel) => void;
}

/**
 * The rows follow the order of `Object.values(IntervalLevel)`. A separator precedes each row but
 * the first, so three levels would have two separators. The current level's row is checked and
 * disabled, which means that `onPress` reports only a level that differs from `current`.
 */
export function IntervalLevelListView({ current, onPress }: IntervalLevelListViewProps) {
  const { themeColors, themeCellStyle } = useTheme();
  const sizes = useSizeClasses();
  // The top edge is not among the safe area's edges, so no inset is added there.
  return (
    <SafeAreaView
      edges={["bottom", "left", "right"]}
      style={{ flex: 1, backgroundColor: themeColors.surface.background }}
    >
      <ScrollView
        contentContainerStyle={adaptiveStyle({
          ...sizes,
          baseStyle: { paddingTop: 32 },
          compactStyle: { paddingHorizontal: 16 },
        })}
      >
        <View style={themeCellStyle.roundRect}>
          {Object.values(IntervalLevel).map((level, index) => (
            <View key={level}>
              {index > 0 && <CellSeparator />}
              <OneLineTouchableCell
                isHighlightAndPressDisabled={level === current}
                itemId={GAScreenItemID.Automation_IntervalList_Cell}
                label={intervalLevelString(level)}
                onPress={() => onPress(level)}
                rightElement={level === current && <CheckIcon />}
              />
            </View>
          ))}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}
