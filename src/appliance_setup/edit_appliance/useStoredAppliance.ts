import { useAppSelector } from "@/store/hooks";
import { filterAppliances, getAccountDashboard } from "@/store/selectors";

/** The result is undefined once the appliance or group has been deleted from the current home. */
export const useStoredAppliance = (applianceId: string) =>
  useAppSelector((state) =>
    filterAppliances(getAccountDashboard(state).controls).find(({ id }) => id === applianceId),
  );
