import { useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";

import { justBehindStartup } from "@/control/state";
import { fetchDashboardWithAutomations } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { knowsHomes } from "@/store/selectors";
import { SettingIconButton } from "@/ui/bound/headerButtons";
import { HomeSwitcher } from "@/ui/bound/HomeSwitcher";
import { ErrorBoundary } from "@/ui/screen/ErrorBoundary";
import { Spinner } from "@/ui/screen/Spinner";
import { lazyView } from "@/ui/stack/lazyStack";
import { useHeader } from "@/ui/stack/useHeader";
import { CommonColors, FocusAwareStatusBar, LightColors } from "@/ui/theme";
import { getTestID } from "@/ui/utils";

import { HomeNews } from "./HomeNews";
import { HomeWithHubs } from "./HomeWithHubs";
import { ReviewRequest } from "./review/ReviewRequest";
import { SceneRuns } from "./SceneRuns";
import { selectHasHubs } from "./selectHasHubs";

const HubInvitation = lazyView(async () => (await import("./HubInvitation")).default);

/** The screen shows the current home, or an invitation to set up a hub if it has none. */
export function ControlScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const hasHubs = useAppSelector(selectHasHubs);
  useTabHeader(hasHubs);

  useEffect(() => {
    const state = store.getState();
    // After a login the first home is on its way already.
    if (justBehindStartup(state) || !knowsHomes(state)) return;
    console.log("not just behind startup");
    dispatch(fetchDashboardWithAutomations()).catch(showAPIAlert);
  }, [dispatch, store]);

  return (
    <>
      <SceneRuns />
      {hasHubs ? <HomeWithHubs /> : <HomeWithoutHubs />}
      <ErrorBoundary fallback={null} name="review request">
        <ReviewRequest />
      </ErrorBoundary>
      <ErrorBoundary fallback={null} name="news">
        <HomeNews />
      </ErrorBoundary>
    </>
  );
}

/** Before the home's first hub the header is sand, whatever the theme. */
function useTabHeader(hasHubs: boolean): void {
  const color = hasHubs ? undefined : LightColors.elements.primary.highEmphasis;
  useHeader({
    background: hasHubs ? "page" : "sand",
    left: <HomeSwitcher color={color} />,
    right: <SettingIconButton iconColor={color} testID={getTestID("ControlScreen_SettingButton")} />,
  });
}

function HomeWithoutHubs() {
  const { sand50 } = CommonColors.sand;
  const isKnown = useAppSelector(knowsHomes);
  return (
    <View style={{ flex: 1, backgroundColor: sand50 }}>
      <FocusAwareStatusBar backgroundColor={sand50} barStyle="dark-content" />
      {isKnown ? <HubInvitation /> : <Spinner />}
    </View>
  );
}
