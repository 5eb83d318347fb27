import { useState } from "react";
import { useStore } from "react-redux";

import type { HomeDashboard } from "@/model/home";
import type { RootState } from "@/store/hooks";

/** The homes stay as they were when the screen opened, so that the move doesn't change what is shown. */
export function useHomesAtOpening(): HomeDashboard[] {
  const store = useStore<RootState>();
  const [homes] = useState(() => store.getState().account.homes);
  return homes;
}
