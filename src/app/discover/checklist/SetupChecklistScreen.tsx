import { fetchDiscover } from "@/store/actions/fetching";
import { useAppDispatch } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { Screen } from "@/ui/screen";

import { SetupChecklistView } from "./SetupChecklistView";

export function SetupChecklistScreen() {
  const dispatch = useAppDispatch();
  // A step may have been carried out in the sheet that has just closed.
  useLoad(() => dispatch(fetchDiscover()), { onFocus: "always", onFailure: "nothing" });
  return (
    <Screen>
      <SetupChecklistView />
    </Screen>
  );
}
