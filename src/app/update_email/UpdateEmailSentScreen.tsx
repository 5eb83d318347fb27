import { useEffect } from "react";

import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { tell } from "@/ui/dialogs";

import { MailSent } from "../email";

export function UpdateEmailSentScreen({ params, navigation }: ScreenProps<"UpdateEmailSent">) {
  const address = params?.email ?? "";
  // The cloud refuses a change to the same address, so the two are equal only once the link has been used.
  const isChanged = useAppSelector(({ auth }) => address !== "" && auth.email === address);

  useEffect(() => {
    if (!isChanged) return;
    const finish = () => navigation.popToTop();
    tell(i18n.t("Update Email Success"), finish);
  }, [isChanged, navigation]);

  return (
    <MailSent
      address={address}
      buttonId="UpdateEmailSent_OpenMailApp_Button"
      hasHelpLink
      purpose="Please tap the link in the email to update"
    />
  );
}
