import type { RootState } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";

export const selectHasHubs = (state: RootState): boolean => getAccountDashboard(state).devices.length > 0;
