import { useState } from "react";

import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { type RootState, useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import type { SmartEcoRecord } from "./requests";

/**
 * An appliance's campaign settings are saved at every change, together with the newest of the others. The change shows
 * at once and stays until the cloud's own record arrives, even if the refresh fails. It is taken back if the write
 * fails.
 */
export function useSmartEcoMode(
  select: (state: RootState) => SmartEcoRecord | undefined,
  post: (mode: SmartEcoRecord) => Promise<unknown>,
) {
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest();
  const record = useAppSelector(select);
  const [written, setWritten] = useState<{ over: SmartEcoRecord; mode: SmartEcoRecord }>();
  const withWritten = (stored: SmartEcoRecord) => (written?.over === stored ? written.mode : stored);
  const mode = busy && written ? written.mode : record && withWritten(record);

  const save = async (changes: SmartEcoRecord): Promise<boolean> => {
    // Without a record the appliance is in no campaign, and a request would wrongly enrol it.
    if (!record) return false;
    const writeOver = (stored: SmartEcoRecord) => {
      const changed = { ...withWritten(stored), ...changes };
      setWritten({ over: stored, mode: changed });
      return changed;
    };
    return run({
      write() {
        writeOver(record);
        return dispatch(
          onNewest(fetchDashboard, (state) => async () => {
            const newest = select(state);
            // The campaign may have ended meanwhile.
            if (newest) await post(writeOver(newest));
          }),
        );
      },
      onFailure(failure) {
        setWritten(written);
        showAPIAlert(failure);
      },
      refresh: () => dispatch(fetchDashboard()).then(() => setWritten(undefined)),
    });
  };

  return { mode, save };
}
