import { useEffect } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";

import { ErrorBoundary } from "@/app/shared/ErrorBoundary";
import { justBehindStartup } from "@/control/state";
import { lazyStack } from "@/navigation/rootRoutes";
import { fetchDashboardWithAutomations } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { CommonColors, FocusAwareStatusBar } from "@/ui/theme";

import { HomeNews } from "./HomeNews";
import { HomeWithHubs } from "./HomeWithHubs";
import { ReviewRequest } from "./ReviewRequest";
import { SceneRuns } from "./SceneRuns";
import { selectHasHubs } from "./selectHasHubs";

const HubInvitation = lazyStack(() => import("./HubInvitation"));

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
      <ErrorBoundary name="review request">
        <ReviewRequest />
      </ErrorBoundary>
      <ErrorBoundary name="news">
        <HomeNews />
      </ErrorBoundary>
    </>
  );
}

function HomeWithoutHubs() {
  const { sand50 } = CommonColors.sand;
  return (
    <View style={{ flex: 1, backgroundColor: sand50 }}>
      <FocusAwareStatusBar backgroundColor={sand50} barStyle="dark-content" />
      <HubInvitation />
    </View>
  );
}
