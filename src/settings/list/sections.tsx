/*
 * Holds the fixed sections that surround the list of homes on the settings page. `SettingsHeader`
 * and `SettingsFooter` arrange them, and the sections read what they need from the store and the
 * theme by themselves. Rows with a chevron navigate within the app, while those built on
 * `OutsideCell` call handlers from `useOutsidePages`. The footer alone is told whether the
 * settings have arrived.
 */
import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import type { SelectedTheme } from "@/store/rootState";
import { AddCell } from "@/ui/buttons";
import {
  CellGroup,
  CellSeparatorWithBackground,
  OneLineTouchableCell,
  SectionTitle,
  TwoLineTouchableCell,
} from "@/ui/cells";
import { OutsideCell } from "@/ui/cells/OutsideCell";
import { ChevronIcon } from "@/ui/icons";
import { ErrorBoundary } from "@/ui/screen/ErrorBoundary";
import { BodyText } from "@/ui/text";
import { DarkColors, LightColors, useTheme } from "@/ui/theme";
import { AppVersionText } from "@/ui/version/AppVersionText";

import { BottomPartnerBannerSection, TopBannerSection } from "./banners";
import { Upcoming } from "./Upcoming";
import { useOutsidePages } from "./useOutsidePages";
import { SettingsFlatListVoiceAssistantSection } from "./VoiceAssistantSection";

/**
 * The banner's content comes from the settings, so it has an error boundary of its own: if it
 * fails to render, the account and theme sections remain. The title comes last because the rows of
 * homes follow right below the header.
 */
export const SettingsHeader = () => (
  <>
    <AccountSection />
    <ErrorBoundary name="TopBanner">
      <TopBannerSection />
    </ErrorBoundary>
    <ThemeSection />
    <SectionTitle label={i18n.t("HOME")} />
  </>
);

function AccountSection() {
  const navigation = useScreenNavigation();
  // The selector picks the nickname alone, so other changes to the user don't render this section
  // again. Without a user it is undefined.
  const nickname = useAppSelector((state) => state.account.user?.nickname);
  return (
    <CellGroup title={i18n.t("ACCOUNT")}>
      <TwoLineTouchableCell
        description={i18n.t("Email, Temperature, Distance, Country")}
        itemId={GAScreenItemID.Settings_Account_Cell}
        label={nickname}
        onPress={() => navigation.navigate("SettingsAccount")}
        rightElement={<ChevronIcon />}
      />
    </CellGroup>
  );
}

/**
 * These are translation keys, not the texts themselves. The `Record` type makes the compiler ask
 * for an entry whenever a theme is added to `SelectedTheme`.
 */
const THEME_NAMES: Record<SelectedTheme, TextKey> = {
  light: "Light_mode",
  dark: "Dark_mode",
  device_settings: "Device Settings_mode",
};

/**
 * The row names the user's choice, which may be to follow the device, not the light or dark look
 * that results from it. The choice goes along to the theme screen as `originalSelectedTheme`.
 */
function ThemeSection() {
  const navigation = useScreenNavigation();
  const { selectedTheme } = useTheme();
  return (
    <CellGroup title={i18n.t("APPEARANCE")}>
      <OneLineTouchableCell
        itemId={GAScreenItemID.Settings_Theme_Cell}
        label={i18n.t("Mode")}
        onPress={() => navigation.navigate("Theme", { originalSelectedTheme: selectedTheme })}
        rightElement={
          <View style={{ flexDirection: "row", alignItems: "center", gap: 8 }}>
            <BodyText numberOfLines={1} tone="link">
              {i18n.t(THEME_NAMES[selectedTheme])}
            </BodyText>
            <ChevronIcon />
          </View>
        }
      />
    </CellGroup>
  );
}

/**
 * The button closes the list of homes, so it draws the line between itself and the last home. The
 * list shows it only when there is a home above it.
 */
export function AddHomeButton() {
  const navigation = useScreenNavigation();
  return (
    <>
      <CellSeparatorWithBackground />
      <AddCell
        itemId={GAScreenItemID.Settings_SetupNewHome_Button}
        label={i18n.t("Set up new Home")}
        onPress={() => navigation.navigate("CreateHome")}
      />
    </>
  );
}

/**
 * Just the voice assistants wait for `isInitialized`, since their rows depend on the settings. The
 * support and legal pages stay usable while loading or after a failure. The bottom banner is
 * fenced off like the top one, so that a broken banner doesn't take the footer down.
 */
export function SettingsFooter({ isInitialized }: { isInitialized: boolean }) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <>
      <Upcoming isReady={isInitialized}>
        <SettingsFlatListVoiceAssistantSection />
      </Upcoming>
      <SupportSection />
      <LegalSection />
      <ErrorBoundary name="BottomBanner">
        <BottomPartnerBannerSection />
      </ErrorBoundary>
      <TaveloSection />
      <AppVersionText
        textStyle={{
          marginTop: 24,
          fontSize: 12,
          fontWeight: "bold",
          textAlign: "center",
          color: primary.mediumEmphasis,
        }}
      />
    </>
  );
}

function SupportSection() {
  const pages = useOutsidePages();
  return (
    <CellGroup title={i18n.t("SUPPORT")}>
      <OutsideCell
        itemId={GAScreenItemID.Settings_SupportNotice_Cell}
        label={i18n.t("Notice")}
        onPress={pages.noticePressed}
      />
      <OutsideCell
        itemId={GAScreenItemID.Settings_SupportOvraHelpCenter_Cell}
        label={i18n.t("Ovra Help Center/Contact Us")}
        onPress={pages.ovraSupportPressed}
      />
      <OutsideCell
        itemId={GAScreenItemID.Settings_SupportOvraEHelpCenter_Cell}
        label={i18n.t("Ovra E Help Center/Contact Us")}
        onPress={pages.ovraESupportPressed}
      />
      <OutsideCell
        itemId={GAScreenItemID.Settings_SupportTaveloStore_Cell}
        label={i18n.t("Tavelo Store")}
        onPress={pages.taveloStorePressed}
      />
    </CellGroup>
  );
}

/**
 * The licences are a screen of the app and get a chevron, whereas the policy and the terms open
 * through the handlers for outside pages.
 */
function LegalSection() {
  const { privacyPolicyPressed, termsOfUsePressed } = useOutsidePages();
  const navigation = useScreenNavigation();
  return (
    <CellGroup title={i18n.t("LEGAL")}>
      <OneLineTouchableCell
        itemId={GAScreenItemID.Settings_LegalLicenses_Cell}
        label={i18n.t("Licenses")}
        onPress={() => navigation.navigate("Licenses")}
        rightElement={<ChevronIcon />}
      />
      <OutsideCell
        itemId={GAScreenItemID.Settings_LegalPrivacyPolicy_Cell}
        label={i18n.t("Privacy Policy")}
        onPress={privacyPolicyPressed}
      />
      <OutsideCell
        itemId={GAScreenItemID.Settings_LegalTermsOfUse_Cell}
        label={i18n.t("Terms of Use")}
        onPress={termsOfUsePressed}
      />
    </CellGroup>
  );
}

/**
 * The keys are the themes that can be in effect. `TaveloSection` therefore looks up `currentTheme`
 * and not `selectedTheme`, which may be "device_settings" and has no entry here. The background
 * and label colours form pairs, so changing one calls for a look at the contrast with the other.
 */
const MISSION_LOOKS = {
  light: { backgroundColor: LightColors.brand.blue.blue900, labelColor: LightColors.brand.sand.sand100 },
  dark: {
    backgroundColor: DarkColors.brand.sand.sand100,
    labelColor: DarkColors.elements.secondary.highEmphasis,
  },
};

function TaveloSection() {
  const { missionPressed } = useOutsidePages();
  const { backgroundColor, labelColor } = MISSION_LOOKS[useTheme().currentTheme];
  return (
    <CellGroup title={i18n.t("TAVELO")}>
      <OutsideCell
        itemId={GAScreenItemID.Settings_OurMission_Cell}
        label={i18n.t("Our Mission")}
        labelColor={labelColor}
        onPress={missionPressed}
        style={{ backgroundColor }}
      />
    </CellGroup>
  );
}
