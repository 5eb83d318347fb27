/*
 * Builds the press handlers with which the settings list leaves the app. A page takes one of three
 * routes: the bound `open` with an analytics id, the choice by country for the two help centers,
 * or `CountryLinking` for the store. The country is read from the store on render, so the handlers
 * follow a change of it.
 */
import { bannerLogEvent, GAScreenItemID } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { CountryLinking, LocalizedURLs, openSupportURLWithCountry, URLs } from "@/api/links";
import { useCountry } from "@/store/selectors";
import { useOpenLink } from "@/ui/bound";

/** The settings lead to these pages outside the application. Analytics counts each opening. */
export function useOutsidePages() {
  const open = useOpenLink();
  const country = useCountry();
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
    // The event is logged without waiting, so a failed log ends as a warning and can't hold back
    // the link. A banner with no link, or an empty one, is still logged but opens nothing.
    bannerPressed: (banner: { link?: string; analytics_event?: unknown }, itemId: string) => {
      bannerLogEvent(banner.analytics_event).catch(logFailure("the banner's event was not logged:", "warn"));
      if (banner.link) open(banner.link, itemId);
    },
  };
}
