import { useAppSelector } from "@/store/hooks";
import { filterAppliances, getAccountDashboard } from "@/store/selectors";

/** The appliance or group of the current home; nothing once it has been deleted. */
export const useStoredAppliance = (applianceId: string) =>
  useAppSelector((state) =>
    filterAppliances(getAccountDashboard(state).controls).find(({ id }) => id === applianceId),
  );
