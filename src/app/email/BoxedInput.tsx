import type { Ref } from "react";
import { TextInput, type TextInputProps, View } from "react-native";

import { type Palette, useTheme } from "@/ui/theme";

interface BoxedInputProps extends TextInputProps {
  label: string;
  /** The field uses this palette instead of the current theme's. */
  colors?: Palette;
  ref?: Ref<TextInput>;
}

/** This large field shows no label of its own; the label serves as its placeholder. */
export function BoxedInput({ label, colors, ...props }: BoxedInputProps) {
  const { themeColors } = useTheme();
  const { elements, surface } = colors ?? themeColors;
  return (
    <View style={{ height: 64, paddingHorizontal: 16, borderRadius: 16, backgroundColor: surface.default }}>
      <TextInput
        allowFontScaling={false}
        aria-label={label}
        placeholder={label}
        placeholderTextColor={elements.primary.mediumEmphasis}
        returnKeyType="next"
        style={{
          flex: 1,
          fontSize: 17,
          color: elements.primary.highEmphasis,
          outlineStyle: "solid",
          outlineWidth: 0,
        }}
        submitBehavior="submit"
        underlineColorAndroid="transparent"
        {...props}
      />
    </View>
  );
}
