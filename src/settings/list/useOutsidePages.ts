import { useNavigation } from "@react-navigation/native";
import { useStore } from "react-redux";

import { bannerLogEvent, GAScreenItemID } from "@/api/analytics";
import { describeError } from "@/api/errors";
import { CountryLinking, Linking, LocalizedURLs, openSupportURLWithCountry, URLs } from "@/api/links";
import { getRouteName } from "@/navigation/getRouteName";
import type { RootState } from "@/store/hooks";
import { getUserCountry, selectPartner } from "@/store/selectors";

/** Pages outside the application that the settings lead to; each opening is counted by its item. */
export function useOutsidePages() {
  const navigation = useNavigation();
  const store = useStore<RootState>();

  const open = async (address: string, itemId: string): Promise<void> => {
    try {
      await Linking.openURL(address, {
        SCREEN_NAME: getRouteName(navigation.getState()),
        ITEM_ID: itemId,
        PARTNER: selectPartner(store.getState()),
      });
    } catch (failure) {
      console.log("the page can't be opened:", describeError(failure));
    }
  };

  const openSupport = (jaURL: string, otherURL: string) =>
    void openSupportURLWithCountry(getUserCountry(store.getState().account), jaURL, otherURL);

  return {
    noticePressed: () => void open(URLs.Notice, GAScreenItemID.SettingsNoticeLink),
    ovraSupportPressed: () => openSupport(URLs.HelpCenterOvra_ja, URLs.HelpCenterOvra_en),
    ovraESupportPressed: () => openSupport(URLs.HelpCenterOvraE_ja, URLs.HelpCenterOvraE_en),
    taveloStorePressed: () => CountryLinking.openURL(URLs.TaveloStoreShopify),
    privacyPolicyPressed: () =>
      void open(LocalizedURLs.PrivacyPolicy(), GAScreenItemID.SettingsPrivacyPolicyLink),
    termsOfUsePressed: () => void open(LocalizedURLs.TermsOfUse(), GAScreenItemID.SettingsTermOfUseLink),
    missionPressed: () => void open(URLs.TaveloMission, GAScreenItemID.SettingsMissionLink),
    bannerPressed: (banner: { link?: string; analytics_event?: unknown }, itemId: string) => {
      bannerLogEvent(banner.analytics_event).catch((failure: unknown) =>
        console.warn("the banner's event was not logged:", describeError(failure)),
      );
      if (banner.link) void open(banner.link, itemId);
    },
  };
}

export type OutsidePages = ReturnType<typeof useOutsidePages>;
