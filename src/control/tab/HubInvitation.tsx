import { useStore } from "react-redux";

import { RouteName } from "@/navigation/routeNames";
import type { RootState } from "@/store/hooks";

import { ControlEmptyContent } from "../companions/ControlEmptyContent";
import { openInRoot } from "./openInRoot";

/** Invites to give the home its first hub. */
export default function HubInvitation() {
  const store = useStore<RootState>();
  const openSelectOvraModal = () => {
    const { home } = store.getState().account;
    if (home) openInRoot("RootSelectOvra", RouteName.SelectOvraSeries, { home });
  };
  return <ControlEmptyContent openSelectOvraModal={openSelectOvraModal} />;
}
