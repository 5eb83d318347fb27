import { type NavigationProp, useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";

import { openSupportURLWithCountry, URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { ScreenParams } from "@/navigation/params";
import { Alert } from "@/platform/alert";
import { updateProfile } from "@/store/actions/editing";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { logout } from "@/store/actions/session";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getUserCountry } from "@/store/selectors";
import { BackButton, SaveButton } from "@/ui/header";
import { SafeAreaView } from "@/ui/layout";
import { LoadingOverlay } from "@/ui/sheets";
import { useTheme } from "@/ui/theme";

import { hasOwnOvra, isSameProfile, profileOf } from "./profile";
import { SettingAccountSectionList } from "./SettingAccountSectionList";

export function SettingsAccountScreen() {
  const navigation = useNavigation<NavigationProp<ScreenParams>>();
  const dispatch = useAppDispatch();
  const { background } = useTheme().themeColors.surface;
  const user = useAppSelector((state) => state.account.user);
  const ownsOvra = useAppSelector((state) => hasOwnOvra(state.account));
  const country = useAppSelector((state) => getUserCountry(state.account));
  const [profile, setProfile] = useState(() => profileOf(user));
  const [isSaving, setIsSaving] = useState(false);

  const save = async () => {
    if (!profile.nickname) return Alert.alert("", i18n.t("Name is empty"), [{ text: i18n.t("OK") }]);
    setIsSaving(true);
    try {
      await dispatch(updateProfile(profile));
      navigation.goBack();
    } catch (failure) {
      showAPIAlert(failure);
    } finally {
      setIsSaving(false);
    }
  };

  const leave = () => {
    if (isSameProfile(profile, profileOf(user))) return navigation.goBack();
    Alert.alert(
      i18n.t("Unsaved Changes"),
      i18n.t("If you leave before saving, the changes you made will be lost."),
      [
        { text: i18n.t("Leave"), style: "destructive", onPress: () => navigation.goBack() },
        { text: i18n.t("Keep editing") },
      ],
    );
  };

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

  // At every drawing, so that the buttons act on what is on the screen now.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <BackButton onPress={leave} />,
      headerRight: () => <SaveButton onPress={() => void save()} />,
    });
  });

  return (
    <SafeAreaView edges={["left", "right"]} style={{ flex: 1, backgroundColor: background }}>
      <LoadingOverlay visible={isSaving} />
      <SettingAccountSectionList
        deleteAccountPressed={deleteAccountPressed}
        editEmailPressed={() => navigation.navigate("UpdateEmail")}
        logoutPressed={() => dispatch(logout())}
        onProfileChange={(changes) => setProfile((now) => ({ ...now, ...changes }))}
        profile={profile}
      />
    </SafeAreaView>
  );
}
