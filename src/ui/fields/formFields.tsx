import { type ReactNode, useState } from "react";
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from "react-native";

import { i18n } from "@/i18n";
import { IconName } from "@/model/iconNames";
import { phone } from "@/platform/phone";
import { TouchableButton } from "@/ui/buttons";
import { Icon } from "@/ui/icons";
import { BodyText } from "@/ui/text";
import { type Palette, useTheme } from "@/ui/theme";

import { noRing } from "./TextField2";

/** These props bind a field to a value of a form. */
interface FieldInput {
  name: string;
  value: string;
  onChange: (text: string) => void;
}

/** A field takes these props; any other goes to the text input and replaces the default. */
interface TextFieldProps extends Omit<
  TextInputProps,
  "value" | "defaultValue" | "onChange" | "onChangeText"
> {
  label?: string;
  viewStyle?: StyleProp<ViewStyle>;
}

type BoundTextFieldProps = TextFieldProps & { input: FieldInput };

const FieldRow = ({ viewStyle, children }: { viewStyle?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <View style={[{ flex: 1, flexDirection: "row", alignItems: "center" }, viewStyle]}>{children}</View>
);

const FieldLabel = ({ label }: { label?: string }) => (
  <BodyText style={{ marginHorizontal: 16 }}>{label}</BodyText>
);

/** All text fields of forms start from these settings. */
const commonSettings = ({ elements }: Palette, input: FieldInput, label?: string): TextInputProps => ({
  "aria-label": label,
  onChangeText: input.onChange,
  placeholderTextColor: elements.primary.mediumEmphasis,
  style: [
    {
      flex: 1,
      minWidth: 0,
      fontSize: 17,
      textAlign: "right",
      marginRight: 16,
      color: elements.primary.highEmphasis,
    },
    noRing,
  ],
  underlineColorAndroid: "transparent",
});

/** A field that is not synced keeps what the user typed, whatever else changes the form's value. */
export const renderTextField = (synced: boolean) =>
  function FormTextField({ input, label, viewStyle, ...props }: BoundTextFieldProps) {
    const { themeColors } = useTheme();
    return (
      <FieldRow viewStyle={viewStyle}>
        {label && <FieldLabel label={label} />}
        <TextInput
          allowFontScaling={false}
          {...commonSettings(themeColors, input, label)}
          {...(synced ? { value: input.value } : { defaultValue: input.value })}
          placeholder={input.value}
          returnKeyType="done"
          {...props}
        />
      </FieldRow>
    );
  };

/**
 * With the usual keyboard, Japanese letters come up as soon as the password is shown. Android's keyboard for shown
 * passwords also shows a hidden one.
 */
const keyboardFor = (isHidden: boolean): TextInputProps["keyboardType"] => {
  if (phone.os === "ios") return "ascii-capable";
  return isHidden ? "default" : "visible-password";
};

export function PasswordFieldComponent({ input, label, viewStyle, ...props }: BoundTextFieldProps) {
  const { themeColors } = useTheme();
  const [secureTextEntry, setSecureTextEntry] = useState(true);
  return (
    <FieldRow viewStyle={viewStyle}>
      <FieldLabel label={label} />
      <TextInput
        allowFontScaling={false}
        {...commonSettings(themeColors, input, label)}
        defaultValue={input.value}
        keyboardType={keyboardFor(secureTextEntry)}
        secureTextEntry={secureTextEntry}
        {...props}
      />
      <TouchableButton
        accessibilityLabel={i18n.t(secureTextEntry ? "Show password" : "Hide password")}
        hitSlop={8}
        onPress={() => setSecureTextEntry(!secureTextEntry)}
        style={{ marginRight: 16 }}
      >
        <Icon
          color={themeColors.elements.primary.highEmphasis}
          name={secureTextEntry ? IconName.VisiblityOFF : IconName.VisiblityON}
          size={18}
        />
      </TouchableButton>
    </FieldRow>
  );
}
