import { useEffect, useState } from "react";
import { View } from "react-native";

import { i18n } from "@/i18n";
import {
  SimpleKeyValueRefStoreContextKey,
  useSimpleKeyValueRefStoreContext,
} from "@/navigation/contexts/SimpleKeyValueRefStoreContext";
import type { ScreenProps } from "@/navigation/params";
import { fetchAutomations } from "@/store/actions/fetching";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoad } from "@/ui/bound";
import { column, NotLoaded, Screen } from "@/ui/screen";
import { TabsBarUnderline } from "@/ui/sheets";
import { lazyView } from "@/ui/stack";

import { AutomationEmptyContents } from "./AutomationEmptyContents";
import { AutomationList } from "./AutomationList";

const AutomationEnergyList = lazyView(
  async () => (await import("@/energy_automation/shared/list/AutomationEnergyList")).AutomationEnergyList,
);

const { SuppressAutomationsScreenInitialLoading: QUIET_START } = SimpleKeyValueRefStoreContextKey;

const hasStoredAutomations = ({ account: { home, rules } }: RootState) =>
  rules.home_appliances.some((automation) => automation.home === home?.id);

/** The screen that leads here can ask for a first load without a spinner. The flag is cleared once read. */
function useQuietStart(): boolean {
  const { getValueForKey, setKeyValue } = useSimpleKeyValueRefStoreContext();
  const [isQuiet] = useState(() => getValueForKey(QUIET_START) === true);
  useEffect(() => setKeyValue(QUIET_START, undefined), [setKeyValue]);
  return isQuiet;
}

export function AutomationsScreen({ params }: ScreenProps<"Automations">) {
  const dispatch = useAppDispatch();
  const home = useAppSelector(({ account }) => account.home);
  const isEmpty = useAppSelector(({ account }) => account.rules.home_appliances.length === 0);
  const isStored = useAppSelector(hasStoredAutomations);
  const [selectedTab, setSelectedTab] = useState<number>(params?.selectedTab ?? 0);
  const [firstHomeId] = useState(home?.id);
  const isQuiet = useQuietStart() && home?.id === firstHomeId;
  const load = useLoad(() => dispatch(fetchAutomations()), { key: home?.id });

  if (!home) return <Screen />;
  if (!load.isLoaded && !isStored)
    return <Screen scroll={false}>{!(load.isLoading && isQuiet) && <NotLoaded {...load} />}</Screen>;
  const appliances = isEmpty ? (
    <AutomationEmptyContents homeId={home.id} />
  ) : (
    <AutomationList homeId={home.id} />
  );
  return (
    <Screen scroll={false}>
      <View style={[column, { paddingHorizontal: 0 }]}>
        <TabsBarUnderline
          isInsideContainer
          onPress={setSelectedTab}
          selected={selectedTab}
          tabs={[i18n.t("APPLIANCES"), i18n.t("ENERGY")]}
        />
      </View>
      {selectedTab === 0 ? appliances : <AutomationEnergyList />}
    </Screen>
  );
}
