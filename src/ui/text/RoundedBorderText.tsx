import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

import { useTheme } from "@/ui/theme";

import { Caption2Text } from "./texts";

interface Props {
  title: string;
  style?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<TextStyle>;
}

export function RoundedBorderText({ title, style, innerStyle }: Props) {
  const { primary } = useTheme().themeColors.elements;
  const box = {
    width: 40,
    height: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: primary.mediumEmphasis,
  };
  return (
    <View style={[box, style]}>
      <Caption2Text style={[{ textAlign: "center", marginTop: 2 }, innerStyle]}>{title}</Caption2Text>
    </View>
  );
}
