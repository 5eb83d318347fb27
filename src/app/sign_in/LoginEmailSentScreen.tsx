import { type RouteProp, useRoute } from "@react-navigation/native";

import type { ScreenParams } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";

import { MailSent } from "../shared/email";
import { useAbandonOnLeave } from "./useAbandonOnLeave";
import { useLinkLogin } from "./useLinkLogin";

export function LoginEmailSentScreen() {
  const { params } = useRoute<RouteProp<Pick<ScreenParams, "LoginEmailSent">>>();
  const sentEmail = useAppSelector(({ auth }) => auth.sentEmail);
  useLinkLogin(params);
  useAbandonOnLeave();
  return (
    <MailSent
      address={params?.email || sentEmail || ""}
      buttonId="LoginEmailSent_OpenMailApp_Button"
      mailAppLink="LoginEmailAppLink"
      purpose="Please tap the link in the email to login"
    />
  );
}
