import { bannerLogEvent, GAScreenItemID } from "@/api/analytics";
import { describeError } from "@/api/errors";
import { CountryLinking, LocalizedURLs, openSupportURLWithCountry, URLs } from "@/api/links";
import { useAppSelector } from "@/store/hooks";
import { getUserCountry } from "@/store/selectors";
import { useOpenLink } from "@/ui/bound";

/** Pages outside the application that the settings lead to; each opening is counted by its item. */
export function useOutsidePages() {
  const open = useOpenLink();
  const country = useAppSelector(({ account }) => getUserCountry(account));
  const openSupport = (jaURL: string, otherURL: string) =>
    void openSupportURLWithCountry(country, jaURL, otherURL);

  return {
    noticePressed: () => open(URLs.Notice, GAScreenItemID.SettingsNoticeLink),
    ovraSupportPressed: () => openSupport(URLs.HelpCenterOvra_ja, URLs.HelpCenterOvra_en),
    ovraESupportPressed: () => openSupport(URLs.HelpCenterOvraE_ja, URLs.HelpCenterOvraE_en),
    taveloStorePressed: () => CountryLinking.openURL(URLs.TaveloStoreShopify),
    privacyPolicyPressed: () => open(LocalizedURLs.PrivacyPolicy(), GAScreenItemID.SettingsPrivacyPolicyLink),
    termsOfUsePressed: () => open(LocalizedURLs.TermsOfUse(), GAScreenItemID.SettingsTermOfUseLink),
    missionPressed: () => open(URLs.TaveloMission, GAScreenItemID.SettingsMissionLink),
    bannerPressed: (banner: { link?: string; analytics_event?: unknown }, itemId: string) => {
      bannerLogEvent(banner.analytics_event).catch((failure: unknown) =>
        console.warn("the banner's event was not logged:", describeError(failure)),
      );
      if (banner.link) open(banner.link, itemId);
    },
  };
}

export type OutsidePages = ReturnType<typeof useOutsidePages>;
