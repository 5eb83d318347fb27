import { openSupportURLWithCountry, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { updateProfile } from "@/store/actions/editing";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { logout } from "@/store/actions/sign_in/session";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useCountry } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { tell } from "@/ui/dialogs";
import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { useHeader } from "@/ui/stack";

import { hasOwnOvra, isSameProfile, profileOf } from "./profile";
import { SettingAccountSectionList } from "./SettingAccountSectionList";

export function SettingsAccountScreen({ navigation }: ScreenProps<"SettingsAccount">) {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.account.user);
  const ownsOvra = useAppSelector((state) => hasOwnOvra(state.account));
  const country = useCountry();
  const { copy: profile, change, isChanged, onto } = useEditedCopy(profileOf(user), isSameProfile);
  const { run } = useRequest();

  const save = () => {
    if (!profile.nickname) return tell(i18n.t("Name is empty"));
    void run({
      write: () =>
        dispatch(onNewest(fetchDashboard, ({ account }) => updateProfile(onto(profileOf(account.user))))),
      leave: true,
    });
  };
  useHeader({ right: <SaveButton onPress={save} /> });
  useLeaveQuestion(isChanged);

  const deleteAccountPressed = () => {
    if (!ownsOvra) return navigation.navigate("ConfirmDeleteAccount");
    const { WhatIfICannotDeleteMyAccount_ja: ja, WhatIfICannotDeleteMyAccount_en: en } = URLs;
    Alert.alert(
      i18n.t("Unable to delete account"),
      i18n.t("To delete your account, all the Ovra devices must be deleted."),
      [
        { text: i18n.t("Help"), onPress: () => void openSupportURLWithCountry(country, ja, en) },
        { text: i18n.t("OK") },
      ],
    );
  };

  return (
    <SettingAccountSectionList
      deleteAccountPressed={deleteAccountPressed}
      editEmailPressed={() => navigation.navigate("UpdateEmail")}
      logoutPressed={() => dispatch(logout())}
      onProfileChange={change}
      profile={profile}
    />
  );
}
