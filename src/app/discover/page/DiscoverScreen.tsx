import { useWindowDimensions, View } from "react-native";

import { i18n } from "@/i18n";
import { useAppSelector } from "@/store/hooks";
import { ShowChildComponentIf } from "@/ui/bound";
import { calculateScreenHorizontalMargin, whichScreenType } from "@/ui/layout";
import { Screen } from "@/ui/screen";
import { LargeTitleBoldText } from "@/ui/text";

import { NewsView } from "./NewsView";
import { SetupChecklistBannerCell } from "./SetupChecklistBannerCell";
import { SupportedDeviceView } from "./SupportedDeviceView";
import { TipsView } from "./TipsView";

/** Four news cards stand side by side in this width. */
const WIDEST = 1120;

export function DiscoverScreen() {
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
    <Screen contentStyle={{ maxWidth: WIDEST }} margin={0}>
      <LargeTitleBoldText role="heading" style={{ marginHorizontal }}>
        {i18n.t("Discover")}
      </LargeTitleBoldText>
      <NewsView {...margins} news={news} />
      {hasStepsToDo && (
        <ShowChildComponentIf homeId={homeId} requiredUserRole="owner">
          <View style={{ marginTop: 32, marginHorizontal }}>
            <SetupChecklistBannerCell setup_checklist={setup_checklist} />
          </View>
        </ShowChildComponentIf>
      )}
      <TipsView {...margins} tips={tips} />
      <SupportedDeviceView marginHorizontal={marginHorizontal} supportedDevices={supported_devices} />
    </Screen>
  );
}
