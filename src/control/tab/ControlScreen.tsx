import { lazy, Suspense, useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";

import { justBehindStartup } from "@/control/state";
import { RouteName } from "@/navigation/routeNames";
import { fetchDashboardWithAutomations } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { CommonColors, FocusAwareStatusBar } from "@/ui/theme";

import { HomeNews } from "./HomeNews";
import { HomeWithHubs } from "./HomeWithHubs";
import { openInRoot } from "./openAppliance";
import { ReviewRequest } from "./ReviewRequest";
import { SceneRuns } from "./SceneRuns";
import { selectHasHubs } from "./selectHasHubs";

const ControlEmptyContent = lazy(async () => ({
  default: (await import("../companions/ControlEmptyContent")).ControlEmptyContent,
}));

/** The current home, or the invitation to give it a hub. */
export function ControlScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const hasHubs = useAppSelector(selectHasHubs);

  useEffect(() => {
    if (justBehindStartup(store.getState())) return;
    console.log("not just behind startup");
    dispatch(fetchDashboardWithAutomations()).catch(showAPIAlert);
  }, [dispatch, store]);

  return (
    <>
      <SceneRuns />
      {hasHubs ? <HomeWithHubs /> : <HomeWithoutHubs />}
      <ReviewRequest />
      <HomeNews />
    </>
  );
}

function HomeWithoutHubs() {
  const store = useStore<RootState>();
  const { sand50 } = CommonColors.sand;
  const openSelectOvraModal = () => {
    const { home } = store.getState().account;
    if (home) openInRoot("RootSelectOvra", RouteName.SelectOvraSeries, { home });
  };
  return (
    <View style={{ flex: 1, backgroundColor: sand50 }}>
      <FocusAwareStatusBar backgroundColor={sand50} barStyle="dark-content" />
      <Suspense fallback={null}>
        <ControlEmptyContent openSelectOvraModal={openSelectOvraModal} />
      </Suspense>
    </View>
  );
}
