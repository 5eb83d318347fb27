import type { ScreenProps } from "@/navigation/params";

import { MailSent } from "../email";
import { useAbandonOnLeave } from "./useAbandonOnLeave";

export function CreateAccountEmailSentScreen({ params }: ScreenProps<"CreateAccountEmailSent">) {
  useAbandonOnLeave();
  return (
    <MailSent
      address={params?.email ?? ""}
      buttonId="CreateAccountEmailSent_OpenMailApp_Button"
      hasHelpLink
      mailAppLink="CreateAccountEmailAppLink"
      purpose="Please tap the link in the email to login"
    />
  );
}
