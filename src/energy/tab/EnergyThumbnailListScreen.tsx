import { useDeferredValue } from "react";
import { StyleSheet, View } from "react-native";

import { Device, DeviceCapability } from "@/model/device";
import { initEnergy } from "@/store/actions/fetching";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { echonetliteAppliancesForEnergyThumbnailList, getAccountDashboard } from "@/store/selectors";
import { useLoad } from "@/ui/bound";
import { useOnChange } from "@/ui/hooks";
import { NotLoaded } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

import { EnergyView } from "../live/EnergyView";
import { EnergyEmptyView } from "../parts/EnergyEmptyView";
import { EnergyPage } from "../parts/EnergyPage";
import { logFetchFailure } from "../parts/logFetchFailure";
import { useOnReturn } from "../parts/useOnReturn";
import {
  selectHomeEnergyColumn,
  selectMonthlyColumns,
  selectPowerManagementDevices,
} from "../state/home/selectors";
import { selectToday } from "../state/today";
import { WeatherBoard } from "../weather/WeatherBoard";
import { AllThumbnailView } from "./AllThumbnailView";
import { BatteryScheduleView } from "./BatteryScheduleView";
import { HubCard } from "./HubCard";
import { PriceCards } from "./PriceCards";

const hasPowerManagementDevice = (state: RootState) =>
  Device.capabilityIncludes(getAccountDashboard(state).devices, DeviceCapability.CanAddPowerManagementDevice);

const hasEchonetLiteAppliance = (state: RootState) =>
  echonetliteAppliancesForEnergyThumbnailList(state, state.account.home?.id).length > 0;

function EnergyThumbnailListView() {
  const { surface } = useTheme().themeColors;
  const hubs = useAppSelector(selectPowerManagementDevices);
  const canMeasure = useAppSelector(hasPowerManagementDevice);
  const hasAppliance = useAppSelector(hasEchonetLiteAppliance);
  const anyColumn = useAppSelector(selectHomeEnergyColumn);
  const column = hasAppliance ? anyColumn : undefined;
  const [firstHub] = hubs;
  // The price charts are the heaviest part of the list and stand last, so the first frame doesn't wait for them.
  const showsPrices = useDeferredValue(true, false);

  return (
    <View style={styles.list}>
      {canMeasure && !column && (
        <View style={[styles.empty, { borderColor: surface.card.default }]}>
          <EnergyEmptyView type={hasAppliance ? "not_yet_data" : "no_echonetlite_appliance"} />
        </View>
      )}
      {column && hubs.map(({ id, name }) => <EnergyView key={id} deviceId={id} name={name} />)}
      <BatteryScheduleView />
      <WeatherBoard />
      {column && firstHub && <HubCard deviceId={firstHub.id} name={firstHub.name} />}
      {column && <AllThumbnailView column={column} />}
      {showsPrices && <PriceCards />}
    </View>
  );
}

export function EnergyThumbnailListScreen() {
  const dispatch = useAppDispatch();
  const homeId = useAppSelector((state) => state.account.home?.id);
  const isStored = useAppSelector((state) => selectMonthlyColumns(state).length > 0);
  const fetchEnergy = () => dispatch(initEnergy({ needTodayHomeEnergy: true }));
  const load = useLoad(fetchEnergy, { key: homeId });
  // After a failure the load itself is repeated.
  useOnReturn(async () => {
    if (!load.hasFailed) await fetchEnergy();
  });
  // At midnight the figures of the new day are still missing.
  useOnChange(useAppSelector(selectToday), () => void fetchEnergy().catch(logFetchFailure));

  return (
    <EnergyPage>
      {load.isLoaded || isStored ? <EnergyThumbnailListView /> : <NotLoaded {...load} />}
    </EnergyPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 8, gap: 16 },
  empty: { borderWidth: 2, borderRadius: 24, paddingVertical: 24, paddingHorizontal: 16 },
});
