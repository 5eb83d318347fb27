import { useState } from "react";

import { MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { loginEmail } from "@/store/actions/sign_in/session";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import { EmailForm, logOutIfEnded, tellNetworkError } from "../email";

const tellFailure = (failure: unknown) =>
  failure instanceof MyError
    ? showAPIAlert(failure, { onOKButtonPress: logOutIfEnded(failure) })
    : tellNetworkError();

export function LoginScreen({ navigation }: ScreenProps<"Login">) {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState("");

  const tellUnknown = () =>
    Alert.alert("", i18n.t("Couldn't find that email"), [
      {
        text: i18n.t("Cancel"),
        style: "cancel",
        onPress: () => navigation.popToTop(),
      },
      { text: i18n.t("Edit email") },
    ]);

  const request = async () => {
    const answer = await dispatch(loginEmail({ email }));
    if (answer?.has_account) navigation.navigate("LoginEmailSent", { email: answer.email });
    else if (answer) tellUnknown();
  };
  const { run, busy } = useRequest({ onFailure: tellFailure });
  const submit = () => void run({ write: request });

  return (
    <EmailForm
      defaultValue=""
      invalid={!email}
      onChangeText={(change) => setEmail(change.email)}
      onSubmit={submit}
      submitting={busy}
      type="login"
    />
  );
}
