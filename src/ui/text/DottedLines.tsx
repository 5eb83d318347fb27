import { View } from "react-native";

import type { TextProps, TextView } from "./texts";

const DOT = "・";

interface DottedLinesProps extends Omit<TextProps, "children"> {
  textElement: TextView;
  /** Each of the lines begins with its dot. */
  text: string;
}

/** A line that is too long goes on under its first word, not under the dot. */
export const DottedLines = ({ textElement: TextElement, text, ...props }: DottedLinesProps) =>
  text.split("\n").map((line) => (
    <View key={line} style={{ flexDirection: "row" }}>
      <TextElement {...props}>{DOT}</TextElement>
      <TextElement {...props} style={[{ flex: 1 }, props.style]}>
        {line.replace(DOT, "")}
      </TextElement>
    </View>
  ));
