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
  return <ControlEmptyContent openSelectOvraModal={openSelectOvraModal} />;
}
