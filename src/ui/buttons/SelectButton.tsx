import { type StyleProp, View, type ViewStyle } from "react-native";

import { IconName } from "@/model/iconNames";
import { Icon } from "@/ui/icons";
import { BodyText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { Button } from "./Button";

interface SelectButtonProps {
  label?: string;
  onPress?: () => void;
  prefixText?: string;
  postfixText?: string;
  textColor?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  underlayColor?: string;
  rightRequiredMargin?: number;
  itemId?: string;
}

/** This button looks like a drop-down and can be set in a sentence, between a prefix and a postfix. */
export function SelectButton({
  label,
  onPress,
  prefixText,
  postfixText,
  textColor,
  buttonStyle,
  viewStyle,
  underlayColor,
  rightRequiredMargin,
  itemId,
}: SelectButtonProps) {
  const { elements, surface } = useTheme().themeColors;
  const color = textColor || elements.primary.highEmphasis;
  return (
    <View
      style={[
        { flexShrink: 1, flexDirection: "row", alignItems: "center", marginRight: rightRequiredMargin },
        viewStyle,
      ]}
    >
      {prefixText && <BodyText>{prefixText}</BodyText>}
      <View style={{ flexShrink: 1 }}>
        <Button
          buttonTextStyle={{ marginHorizontal: 8, fontWeight: "400", color }}
          itemId={itemId}
          label={label}
          onPress={onPress}
          rightIcon={() => (
            <View style={{ marginRight: 8 }}>
              <Icon color={color} name={IconName.UnderArrow} size={14} />
            </View>
          )}
          style={[
            { height: 36, paddingHorizontal: 0, borderRadius: 8, backgroundColor: surface.background },
            buttonStyle,
          ]}
          underlayColor={underlayColor || surface.pressed}
        />
      </View>
      {postfixText && <BodyText>{postfixText}</BodyText>}
    </View>
  );
}
