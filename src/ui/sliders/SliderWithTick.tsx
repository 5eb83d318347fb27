import { View } from "react-native";

import { BodyText } from "@/ui/text";

import { Slider, type SliderProps } from "./Slider";

interface SliderWithTickProps extends Omit<SliderProps, "children" | "style"> {
  /** Each stop has one label, from left to right. */
  tickLabels: string[];
  tickTextColor: string;
  /** Each label is centred in a box of this width. */
  tickWidth?: number;
}

export const SliderWithTick = ({
  tickLabels,
  tickTextColor,
  tickWidth = 22,
  ...props
}: SliderWithTickProps) => (
  <Slider {...props} style={{ height: 56 }}>
    <View
      style={{
        position: "absolute",
        bottom: 0,
        width: "100%",
        flexDirection: "row",
        justifyContent: "space-between",
      }}
    >
      {tickLabels.map((label, index) => (
        <View key={index} style={{ width: tickWidth, alignItems: "center" }}>
          <BodyText style={{ color: tickTextColor }}>{label}</BodyText>
        </View>
      ))}
    </View>
  </Slider>
);
