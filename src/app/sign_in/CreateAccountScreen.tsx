import { useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";

import { InvalidEmailError, MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { createAccount } from "@/store/actions/sign_in/session";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { LightColors } from "@/ui/theme";

import {
  BoxedInput,
  EmailField,
  FormPage,
  Heading,
  tellInvalidEmail,
  tellNetworkError,
  tellRefusal,
} from "../email";

const USER_NAME_MAX_LENGTH = 20;

function tellFailure(failure: unknown): void {
  if (failure instanceof InvalidEmailError) tellInvalidEmail(failure);
  else if (failure instanceof MyError) tellRefusal(failure, "", failure.message);
  else tellNetworkError();
}

export function CreateAccountScreen({ navigation }: ScreenProps<"CreateAccount">) {
  const dispatch = useAppDispatch();
  const emailField = useRef<TextInput>(null);
  const [nickname, setNickname] = useState("");
  const [email, setEmail] = useState("");
  const invalid = !nickname || !email;

  const request = async () => {
    await dispatch(createAccount({ nickname, email }));
    navigation.navigate("CreateAccountEmailSent", { email });
  };
  const { run, busy } = useRequest({ onFailure: tellFailure });
  const submit = () => void run({ write: request });

  return (
    <FormPage invalid={invalid} onSubmit={submit} submitting={busy}>
      <View style={styles.heading}>
        <Heading title={i18n.t("Enter username and\nyour email address")} />
      </View>
      <View style={styles.fields}>
        <BoxedInput
          autoComplete="username"
          colors={LightColors}
          label={i18n.t("Enter username")}
          maxLength={USER_NAME_MAX_LENGTH}
          onChangeText={setNickname}
          onSubmitEditing={() => emailField.current?.focus()}
        />
        <EmailField
          defaultValue=""
          onChangeText={setEmail}
          onSubmitEditing={invalid ? undefined : submit}
          ref={emailField}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: 32 },
  fields: { gap: 16 },
});
