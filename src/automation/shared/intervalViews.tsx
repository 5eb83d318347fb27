/*
 * Shows an automation's interval level as a cell, in a one-line or a two-line form, and offers the
 * list from which a level is chosen. The components keep no state: the caller passes the level in
 * and gets the chosen one through `onPress`.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import { IntervalLevel, intervalLevelString } from "@/model/automation";
import { CellGroup, ChoiceCell, OneLineCell, TwoLineTouchableCell } from "@/ui/cells";
import { ChevronIcon } from "@/ui/icons";
import { Screen } from "@/ui/screen";
import { BodyText } from "@/ui/text";

interface IntervalLevelCellProps {
  intervalLevel?: number;
  /**
   * Both cells lose their chevron when this is set. The text tone changes only in the one-line
   * cell, and only the two-line cell has a press to disable.
   */
  readonly?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A caller that lets the user change the level puts a touchable around this cell. */
export function IntervalLevelCell({ intervalLevel, readonly, style }: IntervalLevelCellProps) {
  return (
    <OneLineCell
      label={i18n.t("Interval")}
      rightElement={
        <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
          <BodyText tone={readonly ? "secondary" : "action"}>{intervalLevelString(intervalLevel)}</BodyText>
          {!readonly && <ChevronIcon />}
        </View>
      }
      style={style}
    />
  );
}

/**
 * This cell is touchable itself, so the caller passes `onPress` instead of wrapping it.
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
  current?: number;
  onPress: (level: IntervalLevel) => void;
}

/**
 * The level equal to `current` is both marked and disabled, so choosing it again doesn't call
 * `onPress`. Without `current` all levels can be chosen.
 */
export const IntervalLevelListView = ({ current, onPress }: IntervalLevelListViewProps) => (
  <Screen>
    <CellGroup style={{ marginTop: 32 }}>
      {Object.values(IntervalLevel).map((level) => (
        <ChoiceCell
          disabled={level === current}
          isSelected={level === current}
          itemId={GAScreenItemID.Automation_IntervalList_Cell}
          key={level}
          label={intervalLevelString(level)}
          onPress={() => onPress(level)}
        />
      ))}
    </CellGroup>
  </Screen>
);
