import { dayjs } from "@/i18n/dates";
import { clock } from "@/platform/clock";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

import { fetchMonthlyHomeEnergy } from "../state/home/fetching";

/** Fetches the present month again, to see what has been measured since. */
export function useFetchThisMonth(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const homeId = useAppSelector((state) => state.account.home?.id);
  return async () => {
    if (homeId) await dispatch(fetchMonthlyHomeEnergy(homeId, dayjs(clock.now()).format("YYYYMM")));
  };
}
