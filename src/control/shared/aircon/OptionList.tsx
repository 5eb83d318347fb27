import { type ReactNode, useState } from "react";
import { ScrollView, View } from "react-native";

import type { IconName } from "@/model/iconNames";
import { CellSeparatorWithBackground, OneLineTouchableCell } from "@/ui/cells";
import { CheckIcon, Icon } from "@/ui/icons";
import { DescriptionBoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

interface OptionSheetBodyProps {
  icon: IconName;
  title: string;
  children: ReactNode;
}

/** What every option sheet of an air conditioner has in common: its glyph and title above the rows. */
export function OptionSheetBody({ icon, title, children }: OptionSheetBodyProps) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}>
      <View style={{ alignItems: "center", marginBottom: 24 }}>
        <Icon color={highEmphasis} name={icon} size={48} />
        <DescriptionBoldText style={{ marginTop: 8, color: highEmphasis }}>{title}</DescriptionBoldText>
      </View>
      {children}
    </ScrollView>
  );
}

interface OptionListProps {
  options: { value: string; text: string }[];
  /** Where the check mark stands at first. */
  selected: string;
  itemId: string;
  onPress: (value: string) => void;
}

/** A tap moves the check mark at once. */
export function OptionList({ options, selected, itemId, onPress }: OptionListProps) {
  const { themeCellStyle } = useTheme();
  const [checked, setChecked] = useState(selected);
  const cellStyle = (index: number) => {
    if (options.length === 1) return themeCellStyle.roundRect;
    if (index === 0) return themeCellStyle.firstItem;
    return index === options.length - 1 ? themeCellStyle.lastItem : themeCellStyle.item;
  };
  const choose = (value: string) => {
    setChecked(value);
    onPress(value);
  };
  return options.map(({ value, text }, index) => (
    <View key={value}>
      {index > 0 && <CellSeparatorWithBackground />}
      <View style={cellStyle(index)}>
        <OneLineTouchableCell
          itemId={itemId}
          label={text}
          onPress={() => choose(value)}
          rightElement={value === checked && <CheckIcon />}
        />
      </View>
    </View>
  ));
}
