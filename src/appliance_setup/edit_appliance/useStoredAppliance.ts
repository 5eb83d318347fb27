import { type RootState, useAppSelector } from "@/store/hooks";
import { filterAppliances, getAccountDashboard } from "@/store/selectors";

/** The result is undefined once the appliance or group has been deleted from the current home. */
export const selectStoredAppliance = (state: RootState, applianceId: string) =>
  filterAppliances(getAccountDashboard(state).controls).find(({ id }) => id === applianceId);

export const useStoredAppliance = (applianceId: string) =>
  useAppSelector((state) => selectStoredAppliance(state, applianceId));
