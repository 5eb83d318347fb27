import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import { twoDigits } from "@/model/values";
import { TouchableTextWithBackground } from "@/ui/buttons";
import { CellSeparator } from "@/ui/cells";
import { guardLastTap } from "@/ui/press";
import { Title2Text } from "@/ui/text";
import { ONE_LINE_CELL_HEIGHT, type Palette, useTheme } from "@/ui/theme";

import { OneLineTimeTouchableCell } from "./OneLineTimeTouchableCell";
import { getFormattedTime, range, toSelectable } from "./times";

interface TimeSelectCellProps {
  /** The time is "HH:mm" in UTC. */
  time?: string;
  setTime: (time: string) => void;
  label?: string;
  /** The hours and minutes are local, have two digits, and are shown in the given order. */
  selectableHours?: string[];
  selectableMinutes?: string[];
  colors?: Palette;
  style?: StyleProp<ViewStyle>;
}

const everyHour = range(1, 24, 1).map(twoDigits);
const everyQuarter = ["00", "15", "30", "45"];

/** Shows short lists of hours and minutes as chips under the row, for settings that allow only some times. */
export function TimeSelectCell({
  time,
  setTime,
  label,
  selectableHours = everyHour,
  selectableMinutes = everyQuarter,
  colors,
  style,
}: TimeSelectCellProps) {
  const shownColors = useTheme().themeColors;
  const palette = colors ?? shownColors;
  const [edited, setEdited] = useState<"hour" | "minute">();
  const { hour, minute } = toSelectable(time, selectableHours, selectableMinutes);

  const toggle = (part: "hour" | "minute") => () => setEdited(edited === part ? undefined : part);
  const choose = (newHour: string, newMinute: string) => {
    // The chips go, and the rows below move up under the finger.
    guardLastTap();
    setTime(getFormattedTime(newHour, newMinute));
    setEdited(undefined);
  };

  return (
    <View style={[{ marginHorizontal: 16 }, style]}>
      <View style={{ height: ONE_LINE_CELL_HEIGHT, paddingVertical: 14 }}>
        <OneLineTimeTouchableCell
          isHourEdited={edited === "hour"}
          isMinuteEdited={edited === "minute"}
          label={label}
          onHourPress={toggle("hour")}
          onMinutePress={toggle("minute")}
          themeColors={palette}
          time={`${hour}:${minute}`}
        />
      </View>
      {edited === "hour" && (
        <Chips
          colors={palette}
          labelOf={(text) => i18n.t("Set {{hour}} o'clock", { hour: text })}
          onChoose={(text) => choose(text, minute)}
          selected={hour}
          texts={selectableHours}
        />
      )}
      {edited === "minute" && (
        <Chips
          colors={palette}
          labelOf={(text) => i18n.t("Set {{minute}} minute", { minute: text })}
          onChoose={(text) => choose(hour, text)}
          selected={minute}
          texts={selectableMinutes}
        />
      )}
    </View>
  );
}

interface ChipsProps {
  texts: string[];
  selected: string;
  colors: Palette;
  labelOf: (text: string) => string;
  onChoose: (text: string) => void;
}

const Chips = ({ texts, selected, colors, labelOf, onChoose }: ChipsProps) => (
  <>
    <CellSeparator isFullWidth />
    <View style={{ flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 4, paddingVertical: 16 }}>
      {texts.map((text) => {
        const isSelected = text === selected;
        return (
          <TouchableTextWithBackground
            accessibilityLabel={labelOf(text)}
            colors={colors}
            isSelected={isSelected}
            key={text}
            onPress={() => onChoose(text)}
            style={{ width: 56, height: 36, marginVertical: 4 }}
            viewStyle={{ marginHorizontal: 4 }}
          >
            <Title2Text
              style={{ color: isSelected ? colors.surface.default : colors.elements.primary.disabled }}
            >
              {text}
            </Title2Text>
          </TouchableTextWithBackground>
        );
      })}
    </View>
  </>
);
