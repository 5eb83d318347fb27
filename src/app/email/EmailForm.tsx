import type { ReactNode } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import { Button } from "@/ui/buttons";
import { Screen } from "@/ui/screen";
import { Title1BoldText } from "@/ui/text";

import { EmailField } from "./EmailField";

export const Heading = ({ title }: { title: string }) => (
  <Title1BoldText role="heading">{title}</Title1BoldText>
);

interface FormPageProps {
  children: ReactNode;
  submitting: boolean;
  invalid: boolean;
  onSubmit: () => void;
}

/** The fields scroll, while the "Next" button stays in the footer. */
export function FormPage({ children, submitting, invalid, onSubmit }: FormPageProps) {
  const next = (
    <Button
      disabled={submitting || invalid}
      itemId="CreateAccount_Next_Button"
      label={i18n.t("Next")}
      onPress={onSubmit}
    />
  );
  return <Screen footer={next}>{children}</Screen>;
}

/** This margin lies above and below the heading. The update form has no heading but keeps a margin. */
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
