import { useState } from "react";

import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import type { SmartEcoRecord } from "./requests";

/**
 * An appliance's campaign settings are saved at every change. The change shows at once and stays until the
 * cloud's own record arrives, even if the refresh fails. It is taken back if the write fails.
 */
export function useSmartEcoMode(
  record: SmartEcoRecord | undefined,
  post: (mode: SmartEcoRecord) => Promise<unknown>,
) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const [written, setWritten] = useState<{ over: SmartEcoRecord; mode: SmartEcoRecord }>();
  const mode = written && written.over === record ? written.mode : record;

  const save = async (changes: SmartEcoRecord): Promise<boolean> => {
    // Without a record the appliance is in no campaign, and a request would wrongly enrol it.
    if (!record) return false;
    const changed = { ...mode, ...changes };
    return run({
      write() {
        setWritten({ over: record, mode: changed });
        return post(changed);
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
