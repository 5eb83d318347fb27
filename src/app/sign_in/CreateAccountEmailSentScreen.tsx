import { type RouteProp, useRoute } from "@react-navigation/native";

import type { ScreenParams } from "@/navigation/params";

import { MailSent } from "../shared/email";
import { useAbandonOnLeave } from "./useAbandonOnLeave";

export function CreateAccountEmailSentScreen() {
  const { params } = useRoute<RouteProp<Pick<ScreenParams, "CreateAccountEmailSent">>>();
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
