import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";

import { MailSent } from "../email";
import { useAbandonOnLeave } from "./useAbandonOnLeave";
import { useLinkLogin } from "./useLinkLogin";

export function LoginEmailSentScreen({ params }: ScreenProps<"LoginEmailSent">) {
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
