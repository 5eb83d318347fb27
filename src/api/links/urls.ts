/*
 * Holds the fixed web addresses that the application links to, assembled from the hosts and ids in
 * `settings`. Small builders join a host with a path and add the tracking query, while entries
 * that need another query, or none, are written out in full. The host also decides how a support
 * page opens: `openSupportURLWithCountry` asks for a sign-on only when the address lies under
 * `hosts.helpCenter`. Moving an entry from one help centre to the other therefore changes more
 * than its destination.
 */
import { settings } from "../settings";
import { trackingCode, UTM_CAMPAIGNs } from "./trackingCode";

/**
 * The addresses are built while this module loads, so `settings` must be complete by then, and a
 * host changed later would not reach them.
 */
const { hosts, marketplaceProductIds, partnerApps } = settings;

/**
 * The address must not have a query or fragment yet, because the "?" is added unconditionally.
 * With the `Mission` campaign the result ends in
 * `?utm_source=app&utm_medium=referral&utm_campaign=settingtomission&utm_content=01`. For the same
 * reason `ReadSetupDetail` appends its fragment to the finished address, and `SupportContactForm`,
 * which has a query of its own, joins the code with "&".
 */
const tracked = (address: string, campaign: string = UTM_CAMPAIGNs.App) =>
  `${address}?${trackingCode(campaign)}`;

/**
 * The path must begin with "/", since nothing is put between it and the host, and the sign-on
 * check looks for the host followed by "/".
 */
const help = (path: string) => tracked(hosts.helpCenter + path);
/**
 * These pages have another host than `help` gives, so they open without a sign-on request.
 */
const energyHelp = (path: string) => tracked(hosts.energyHelpCenter + path);
const web = (path: string) => tracked(hosts.webSite + path);
/**
 * This address brings its own query and gets no tracking code. The product id is inserted
 * unencoded as the last value.
 */
const review = (productId: string) =>
  `${hosts.marketplace}/review/create-review/?ie=UTF8&channel=glance-detail&asin=${productId}`;

/**
 * Two entries of `URLs` share this page, so a change here moves both.
 */
const NotFoundOvraAP = help("/hc/ja/articles/5670593116569");
/**
 * Three entries use this page: both flashing-red ones and `OfflineDevice`.
 */
const FlashingRedOldOvra = help("/hc/ja/articles/4596229918745");
/**
 * The widget entries for both platforms and both languages lead to this one page, so choosing
 * between them has no effect on the destination for now.
 */
const electricityForecastWidget = web("/blog/9401/");

/** These addresses do not depend on the phone's language; those that do are in `LocalizedURLs`. */
export const URLs = {
  // These pages are in the main help centre and open through single sign-on.
  HowToCheckYourModel: help("/hc/ja/articles/900003939086"),
  WhatCanIDoWithAmazonEcho: help("/hc/ja/articles/900001793186"),
  NotFoundOvraAP,
  CannotCompleteWiFiSetupOniOS14: NotFoundOvraAP,
  FlashingRedOldOvra,
  FlashingRedNewOvra: FlashingRedOldOvra,
  OfflineDevice: FlashingRedOldOvra,
  ReadMoreAboutHowToResetForOldOvra: help("/hc/ja/articles/900001794563"),
  ReadMoreAboutHowToResetForNewOvra: help("/hc/ja/articles/900003172266"),
  HowDoIRecognizeIR: help("/hc/ja/articles/900005582926"),
  NotGettingEmail: help("/hc/ja/articles/900006795283"),
  LocationError: help("/hc/ja/articles/4403264778521"),
  ReadMoreAboutMotionDetect: help("/hc/ja/articles/4407840675353"),
  WhatIfICannotDeleteMyAccount_ja: help("/hc/ja/articles/7293782817689"),
  WhatIfICannotDeleteMyAccount_en: help("/hc/en-us/articles/7293782817689"),
  TaveloSmartEcoModeForAC: help("/hc/ja/articles/13409627890969"),
  SmartEcoModeEfficiencies: help("/hc/ja/articles/21047451098905"),
  SettingsInAppleHome: help("/hc/ja/articles/18860479482393"),
  HowToDeleteFabricFromEachService: help("/hc/ja/articles/19868792355993"),
  WhenTheFunctionCannotBeOperatedViaMatter: help("/hc/ja/articles/21076529669401"),
  SesameBotSetupHelp: help("/hc/ja/articles/25139974407833"),
  DeviceNotFound: help("/hc/ja/articles/900005242886"),
  WiFiListTimeout: help("/hc/ja/articles/900006297603"),
  HelpCenterOvra_ja: help("/hc/ja"),
  InquiryForm: help("/hc/ja/requests/new"),
  ReadSetupDetail: `${help("/hc/ja/articles/900001792563")}#title4`,
  SupportContactForm: `${hosts.helpCenter}/hc/ja/requests/new?ticket_form_id=900001417603&${trackingCode(UTM_CAMPAIGNs.App)}`,
  AboutAutomationShared: tracked(`${hosts.helpCenterVendor}/hc/ja/articles/23435512365465`),

  // These pages are in the help centre of the energy products.
  TaveloSmartEcoModeForStorageBattery: energyHelp("/hc/ja/articles/28592250491801"),
  NotesOnDownloadingCSVOfZEH: energyHelp("/hc/ja/articles/11586890480281"),
  AboutElectricityCharge: energyHelp("/hc/ja/articles/11841778669337"),
  AboutElectricityChargeManualSetting: energyHelp("/hc/ja/articles/11845181719449"),
  AboutElectricityChargeKenshinDay: energyHelp("/hc/ja/articles/11919998257561"),
  AboutEcoCute: energyHelp("/hc/ja/articles/14426458731289"),
  AboutSavingWithEcoCute: energyHelp("/hc/ja/articles/24492553635865"),
  AboutEVCD: energyHelp("/hc/ja/articles/14426539645977"),
  AboutJepxStorageBattery: energyHelp("/hc/ja/articles/28777617930521"),
  EliiyPowerHelp: energyHelp("/hc/ja/articles/25816022300569"),
  ErrorCode: energyHelp("/hc/ja/articles/11588415848473"),
  NotSupportedSmartMeter: energyHelp("/hc/ja/articles/11588325357593"),
  HelpCenterOvraE_ja: energyHelp("/hc/ja"),
  HelpCenterOvraE_en: energyHelp("/hc/en"),

  HelpCenterOvra_en: tracked(`${hosts.englishWebSite}/support/`),
  EnglishFAQ: tracked(`${hosts.englishWebSite}/faq/`),
  TaveloMission: tracked(`${hosts.webSite}/mission/`, UTM_CAMPAIGNs.Mission),
  Notice: web("/press/news"),
  iOSWidgetElectricityForecast_ja: electricityForecastWidget,
  iOSWidgetElectricityForecast_en: electricityForecastWidget,
  AndroidWidgetElectricityForecast_ja: electricityForecastWidget,
  AndroidWidgetElectricityForecast_en: electricityForecastWidget,
  AutomationRecipe: `${hosts.webSite}/automation_recipe_main/?utm_source=App&utm_medium=referral&utm_campaign=ovra&utm_content=18991230&${trackingCode(UTM_CAMPAIGNs.App)}`,
  OvraStatus: hosts.statusPage,
  HowToUseBleMacro: `${hosts.blog}/entry/introduce-device-extension-macro`,
  DiscordCommunity: `${hosts.communityChat}/${settings.communityInviteCode}`,

  GoogleAssistant: tracked(`${hosts.cloud}/1/go/googleassistant`),
  Siri: tracked(`${hosts.cloud}/1/go/siri`),
  /** The application never opens this address: the cloud sends the user back to it. */
  AlexaLink: `${hosts.appLink}/alexa/link`,

  TaveloStoreShopify: tracked(`${hosts.store}/`, UTM_CAMPAIGNs.Ovra),
  AmazonReviewOvra3: review(marketplaceProductIds.ovra3),
  AmazonReviewOvraMini2: review(marketplaceProductIds.ovraMini2),
  AmazonReviewOvraELite: review(marketplaceProductIds.ovraELite),
  AmazonTaveloOvraNano: `${hosts.marketplace}/dp/${marketplaceProductIds.ovraNano}`,
  ZeelStoreiOS: `${hosts.appStore}/app/id${partnerApps.zeel.storeId}`,
  ZeelStoreAndroid: `${hosts.googlePlay}/store/apps/details?id=${partnerApps.zeel.packageId}`,
} as const;
