import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { useStore } from "react-redux";

import { openHubSetup } from "@/setup/shared/openers";
import type { RootState } from "@/store/hooks";

import { ControlEmptyContent } from "../companions/ControlEmptyContent";

export default function HubInvitation() {
  const store = useStore<RootState>();
  const openSelectOvraModal = () => {
    const { home } = store.getState().account;
    if (home) openHubSetup(home);
  };
  return (
    // Without hubs the tab bar is hidden, so the page has to keep clear of the lower edge itself.
    <BottomTabBarHeightContext value={undefined}>
      <ControlEmptyContent openSelectOvraModal={openSelectOvraModal} />
    </BottomTabBarHeightContext>
  );
}
