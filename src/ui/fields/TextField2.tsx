import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from "react-native";

import { useTheme } from "@/ui/theme";

interface TextField2Props extends Pick<TextInputProps, "maxLength" | "placeholder" | "returnKeyType"> {
  value: string;
  onChangeText: (text: string) => void;
  onEndEditing?: () => void;
  style?: StyleProp<TextStyle>;
  /** These props are applied last and may replace any of the above, the style included. */
  textInputProps?: TextInputProps;
}

/** This text input is not bound to a form; the screen manages its value. */
export function TextField2({ style, onEndEditing, textInputProps, ...props }: TextField2Props) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <TextInput
      allowFontScaling={false}
      {...props}
      // A browser has no end-of-editing event. Blur stands in for it, and the return key causes a blur too.
      onBlur={() => onEndEditing?.()}
      placeholderTextColor={primary.mediumEmphasis}
      style={[{ flex: 1, fontSize: 17, color: primary.highEmphasis }, noRing, style]}
      underlineColorAndroid="transparent"
      {...textInputProps}
    />
  );
}

/** The caret shows where one types; a ring around the field would only be noise. */
export const noRing: TextStyle = { outlineStyle: "solid", outlineWidth: 0 };
