import { useNavigation } from "@react-navigation/native";
import { useState } from "react";

import { InvalidEmailError } from "@/api/errors";
import { updateEmail } from "@/store/actions/editing";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getUserCountry } from "@/store/selectors";

import { EmailForm, tellInvalidEmail, useSubmit } from "../email";

export function UpdateEmailScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ auth }) => auth.email ?? "");
  const country = useAppSelector(({ account }) => getUserCountry(account));
  const [email, setEmail] = useState(current);

  const request = async () => {
    if (await dispatch(updateEmail(email))) navigation.navigate("UpdateEmailSent", { email });
  };
  const tellFailure = (failure: unknown) =>
    failure instanceof InvalidEmailError ? tellInvalidEmail(failure, country) : showAPIAlert(failure);
  const { submitting, submit } = useSubmit(request, tellFailure);

  return (
    <EmailForm
      defaultValue={current}
      invalid={!email}
      onChangeText={(change) => setEmail(change.email)}
      onSubmit={submit}
      submitting={submitting}
      type="update"
    />
  );
}
