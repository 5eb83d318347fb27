import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { i18n } from "@/i18n";
import { Button } from "@/ui/buttons";
import { adaptiveStyle, useSizeClasses } from "@/ui/layout";
import { KeyboardAwareScrollView } from "@/ui/lists";
import { LoadingOverlay } from "@/ui/sheets";
import { Title1BoldText } from "@/ui/text";
import { useTheme } from "@/ui/theme";

import { EmailField } from "./EmailField";

export function Heading({ title }: { title: string }) {
  const { highEmphasis } = useTheme().themeColors.elements.primary;
  return (
    <Title1BoldText role="heading" style={{ color: highEmphasis }}>
      {title}
    </Title1BoldText>
  );
}

interface FooterProps {
  onPress: () => void;
  disabled?: boolean;
}

export function Footer({ onPress, disabled }: FooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ marginTop: 18, marginBottom: 18 + bottom }}>
      <Button
        disabled={disabled}
        itemId="CreateAccount_Next_Button"
        label={i18n.t("Next")}
        onPress={onPress}
      />
    </View>
  );
}

interface FormPageProps {
  children: ReactNode;
  submitting: boolean;
  invalid: boolean;
  onSubmit: () => void;
}

/** Fields that scroll, and "Next" below them. */
export function FormPage({ children, submitting, invalid, onSubmit }: FormPageProps) {
  return (
    <View style={[adaptiveStyle({ ...useSizeClasses(), ...page })]}>
      <LoadingOverlay visible={submitting} />
      <KeyboardAwareScrollView>{children}</KeyboardAwareScrollView>
      <Footer disabled={submitting || invalid} onPress={onSubmit} />
    </View>
  );
}

const page = { baseStyle: { flex: 1 }, compactStyle: { marginHorizontal: 16 } };

/** The space above and below the heading, with or without one. */
const HEADING_SPACE = { login: 32, update: 12 };

interface EmailFormProps extends Omit<FormPageProps, "children"> {
  type: "login" | "update";
  defaultValue: string;
  onChangeText: (change: { email: string }) => void;
}

export function EmailForm({ type, defaultValue, onChangeText, ...page }: EmailFormProps) {
  return (
    <FormPage {...page}>
      <View style={{ marginVertical: HEADING_SPACE[type] }}>
        {type === "login" && <Heading title={i18n.t("Welcome Back!")} />}
      </View>
      <EmailField
        defaultValue={defaultValue}
        onChangeText={(email) => onChangeText({ email })}
        onSubmitEditing={page.invalid ? undefined : page.onSubmit}
      />
    </FormPage>
  );
}
