import { type StyleProp, Text, type TextStyle } from "react-native";

import { CommonColors, useTheme } from "@/ui/theme";

interface Props {
  price: string;
  style?: StyleProp<TextStyle>;
}

export function PriceBoldText({ price, style }: Props) {
  const { currentTheme } = useTheme();
  const color = currentTheme === "light" ? CommonColors.taveloGreen : CommonColors.monochrome.white;
  return (
    <Text
      allowFontScaling={false}
      style={[{ fontSize: 40, fontWeight: "500", color }, style]}
    >{`¥${price}`}</Text>
  );
}
