import { fetchSettings } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { Screen } from "@/ui/screen";

import { SettingsFlatList } from "./SettingsFlatList";

export function SettingsScreen() {
  const dispatch = useAppDispatch();
  const hasStored = useAppSelector(({ account }) => account.settings.homes.length > 0);
  // The action tells of its failure itself, and the list works with what is stored.
  const { isLoading } = useLoad(() => dispatch(fetchSettings()), { onFailure: "nothing" });

  return (
    <Screen scroll={false}>
      <SettingsFlatList isInitialized={hasStored || !isLoading} />
    </Screen>
  );
}
