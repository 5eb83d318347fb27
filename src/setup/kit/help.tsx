import { openSupportURLWithCountry, URLs } from "@/api/links";
import { i18n, type TextKey } from "@/i18n";
import { getRouteName } from "@/navigation/getRouteName";
import { useScreenNavigation } from "@/navigation/go";
import { logout } from "@/store/actions/sign_in/session";
import { openInquiryForm } from "@/store/actions/support";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getAccountDashboard, useCountry, usePartner } from "@/store/selectors";
import { HelpButton } from "@/ui/header";
import { useActionSheet } from "@/ui/sheets";

import { FooterLink } from "./texts";

function useHelpSheet(isEnergy: boolean): () => void {
  const dispatch = useAppDispatch();
  const navigation = useScreenNavigation();
  const { showActionSheetWithOptions } = useActionSheet();
  const country = useCountry();
  const partner = usePartner();
  const hasHubs = useAppSelector((state) => getAccountDashboard(state).devices.length > 0);

  return () => {
    const screenName = getRouteName(navigation.getState()) ?? "";
    const [ja, other] = isEnergy
      ? [URLs.HelpCenterOvraE_ja, URLs.HelpCenterOvraE_en]
      : [URLs.HelpCenterOvra_ja, URLs.HelpCenterOvra_en];
    const entries: [TextKey, (() => unknown)?][] = [
      ["Help Center", () => openSupportURLWithCountry(country, ja, other)],
      ["Contact Us", () => dispatch(openInquiryForm("setup_ovra", screenName, partner))],
    ];
    // Whoever has no hub yet may have come here with the wrong account.
    if (!hasHubs) {
      entries.push(["Logout", () => dispatch(logout())]);
      entries.push(["Delete Account", () => navigation.navigate("ConfirmDeleteAccount")]);
    }
    showActionSheetWithOptions(
      {
        options: [...entries.map(([label]) => i18n.t(label)), i18n.t("Cancel")],
        cancelButtonIndex: entries.length,
        destructiveButtonIndex: hasHubs ? undefined : entries.length - 1,
      },
      (index) => void entries[index ?? -1]?.[1]?.(),
    );
  };
}

export function HelpButtonContainer() {
  return <HelpButton onPress={useHelpSheet(false)} />;
}

export function HelpTextButtonContainer({ isEnergy }: { isEnergy: boolean }) {
  return <FooterLink label={i18n.t("See the help")} onPress={useHelpSheet(isEnergy)} />;
}
