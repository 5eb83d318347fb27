import { useState } from "react";

import { InvalidEmailError } from "@/api/errors";
import type { ScreenProps } from "@/navigation/params";
import { updateEmail } from "@/store/actions/editing";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { useRequest } from "@/ui/bound";

import { EmailForm, tellInvalidEmail } from "../email";

export function UpdateEmailScreen({ navigation }: ScreenProps<"UpdateEmail">) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ auth }) => auth.email ?? "");
  const country = useCountry();
  const [email, setEmail] = useState(current);

  const request = async () => {
    if (await dispatch(updateEmail(email))) navigation.navigate("UpdateEmailSent", { email });
  };
  const tellFailure = (failure: unknown) =>
    failure instanceof InvalidEmailError ? tellInvalidEmail(failure, country) : showAPIAlert(failure);
  const { run, busy } = useRequest({ onFailure: tellFailure });
  const submit = () => void run({ write: request });

  return (
    <EmailForm
      defaultValue={current}
      invalid={!email}
      onChangeText={(change) => setEmail(change.email)}
      onSubmit={submit}
      submitting={busy}
      type="update"
    />
  );
}
