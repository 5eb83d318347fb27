import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useLayoutEffect, useState } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";

import { ErrorBoundary } from "@/app/shared/ErrorBoundary";
import { HomeSwitcher } from "@/homes/shared/homeSwitcher";
import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { SettingIconButton, ShowChildComponentIf } from "@/ui/bound";
import { calculateScreenHorizontalMargin, whichScreenType } from "@/ui/layout";
import { LoadingOverlay, useActionSheet } from "@/ui/sheets";
import { LargeTitleBoldText } from "@/ui/text";
import { FocusAwareStatusBar, useTheme } from "@/ui/theme";

import { NewsView } from "./NewsView";
import { SetupChecklistBannerCell } from "./SetupChecklistBannerCell";
import { SupportedDeviceView } from "./SupportedDeviceView";
import { TipsView } from "./TipsView";

export function DiscoverScreen() {
  const { elements, surface } = useTheme().themeColors;
  const [isSwitching, setIsSwitching] = useState(false);
  useHeader(setIsSwitching);

  const { width } = useWindowDimensions();
  const screenType = whichScreenType(width);
  const margins = { screenType, marginHorizontal: calculateScreenHorizontalMargin(screenType) };
  const { marginHorizontal } = margins;

  const homeId = useAppSelector(({ account }) => account.home?.id);
  const { news, setup_checklist, tips, supported_devices } = useAppSelector(
    ({ account }) => account.discover,
  );
  const hasStepsToDo = Object.values(setup_checklist).includes(false);

  return (
    <View style={{ flex: 1, backgroundColor: surface.background }}>
      <FocusAwareStatusBar backgroundColor={surface.background} />
      <LoadingOverlay visible={isSwitching} />
      <ScrollView>
        <LargeTitleBoldText role="heading" style={{ marginHorizontal, color: elements.primary.highEmphasis }}>
          {i18n.t("Discover")}
        </LargeTitleBoldText>
        <Section name="news">
          <NewsView {...margins} news={news} />
        </Section>
        {hasStepsToDo && (
          <ShowChildComponentIf homeId={homeId} requiredUserRole="owner">
            <View style={{ marginTop: 32, marginHorizontal }}>
              <SetupChecklistBannerCell setup_checklist={setup_checklist} />
            </View>
          </ShowChildComponentIf>
        )}
        <Section name="tips">
          <TipsView {...margins} tips={tips} />
        </Section>
        <Section name="devices">
          <SupportedDeviceView marginHorizontal={marginHorizontal} supportedDevices={supported_devices} />
        </Section>
      </ScrollView>
    </View>
  );
}

/** The cloud's content is drawn as it comes, so a broken item must not take the page with it. */
const Section = ({ name, children }: { name: string; children: ReactNode }) => (
  <ErrorBoundary name={`Discover ${name}`}>{children}</ErrorBoundary>
);

function useHeader(setIsSwitching: (isSwitching: boolean) => void): void {
  const navigation = useNavigation();
  const { showActionSheetWithOptions } = useActionSheet();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <HomeSwitcher
          onEndLoading={() => setIsSwitching(false)}
          onStartLoading={() => setIsSwitching(true)}
          showActionSheetWithOptions={showActionSheetWithOptions}
        />
      ),
      headerRight: () => <SettingIconButton />,
    });
  }, [navigation, setIsSwitching, showActionSheetWithOptions]);
}
