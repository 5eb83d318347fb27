import { View } from "react-native";

import { GAScreenItemID } from "@/api/analytics";
import { i18n, type TextKey } from "@/i18n";
import type { Home } from "@/model/home";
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
import type { OutsidePages } from "./useOutsidePages";
import { SettingsFlatListVoiceAssistantSection } from "./VoiceAssistantSection";

export interface SettingsListProps {
  isInitialized: boolean;
  accountPressed: () => void;
  themePressed: () => void;
  homePressed: (home: Home) => void;
  addNewHomePressed: () => void;
  amazonAlexaPressed: () => void;
  googleAssistantPressed: () => void;
  appleSiriPressed: () => void;
  licensesPressed: () => void;
}

type SectionProps = SettingsListProps & { pages: OutsidePages };

export const SettingsHeader = (props: SectionProps) => (
  <>
    <AccountSection {...props} />
    <ErrorBoundary name="TopBanner">
      <TopBannerSection {...props.pages} />
    </ErrorBoundary>
    <ThemeSection {...props} />
    <SectionTitle label={i18n.t("HOME")} />
  </>
);

function AccountSection({ accountPressed }: Pick<SectionProps, "accountPressed">) {
  const nickname = useAppSelector((state) => state.account.user?.nickname);
  return (
    <CellGroup title={i18n.t("ACCOUNT")}>
      <TwoLineTouchableCell
        description={i18n.t("Email, Temperature, Distance, Country")}
        itemId={GAScreenItemID.Settings_Account_Cell}
        label={nickname}
        onPress={accountPressed}
        rightElement={<ChevronIcon />}
      />
    </CellGroup>
  );
}

const THEME_NAMES: Record<SelectedTheme, TextKey> = {
  light: "Light_mode",
  dark: "Dark_mode",
  device_settings: "Device Settings_mode",
};

function ThemeSection({ themePressed }: Pick<SectionProps, "themePressed">) {
  const { selectedTheme } = useTheme();
  return (
    <CellGroup title={i18n.t("APPEARANCE")}>
      <OneLineTouchableCell
        itemId={GAScreenItemID.Settings_Theme_Cell}
        label={i18n.t("Mode")}
        onPress={themePressed}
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

export const AddHomeButton = ({ onPress }: { onPress: () => void }) => (
  <>
    <CellSeparatorWithBackground />
    <AddCell
      itemId={GAScreenItemID.Settings_SetupNewHome_Button}
      label={i18n.t("Set up new Home")}
      onPress={onPress}
    />
  </>
);

export function SettingsFooter({ pages, isInitialized, ...props }: SectionProps) {
  const { primary } = useTheme().themeColors.elements;
  return (
    <>
      <Upcoming isReady={isInitialized}>
        <SettingsFlatListVoiceAssistantSection {...props} />
      </Upcoming>
      <SupportSection {...pages} />
      <LegalSection {...pages} licensesPressed={props.licensesPressed} />
      <ErrorBoundary name="BottomBanner">
        <BottomPartnerBannerSection {...pages} />
      </ErrorBoundary>
      <TaveloSection {...pages} />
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

const SupportSection = (pages: OutsidePages) => (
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

const LegalSection = ({ licensesPressed, ...pages }: OutsidePages & { licensesPressed: () => void }) => (
  <CellGroup title={i18n.t("LEGAL")}>
    <OneLineTouchableCell
      itemId={GAScreenItemID.Settings_LegalLicenses_Cell}
      label={i18n.t("Licenses")}
      onPress={licensesPressed}
      rightElement={<ChevronIcon />}
    />
    <OutsideCell
      itemId={GAScreenItemID.Settings_LegalPrivacyPolicy_Cell}
      label={i18n.t("Privacy Policy")}
      onPress={pages.privacyPolicyPressed}
    />
    <OutsideCell
      itemId={GAScreenItemID.Settings_LegalTermsOfUse_Cell}
      label={i18n.t("Terms of Use")}
      onPress={pages.termsOfUsePressed}
    />
  </CellGroup>
);

const MISSION_LOOKS = {
  light: { backgroundColor: LightColors.brand.blue.blue900, labelColor: LightColors.brand.sand.sand100 },
  dark: {
    backgroundColor: DarkColors.brand.sand.sand100,
    labelColor: DarkColors.elements.secondary.highEmphasis,
  },
};

function TaveloSection({ missionPressed }: OutsidePages) {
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
