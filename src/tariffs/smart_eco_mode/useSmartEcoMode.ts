import { useState } from "react";

import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

import type { SmartEcoRecord } from "./requests";

/**
 * An appliance's part in a campaign, saved at every change. A change shows at once, and stays until the
 * cloud's own record has come, also when the refresh fails. When the write fails it is taken back.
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
    // Without a record the appliance is in no campaign, and a request would make an enrolment up.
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
