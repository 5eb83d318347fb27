import { useEffect, useReducer } from "react";

import { clock } from "@/platform/clock";
import { useIsForeground, useOnForeground } from "@/ui/hooks";

import { persistor } from "./launch";
import { readAnew } from "./readAnew";
import { retryableDispatch } from "./retryableDispatch";
import { prepareAccountDataIfNeed } from "./startup";

const MINUTE = 60_000;

/**
 * Fetches the account again on each return to the application, and every quarter of an hour in front. A tablet on the
 * wall never returns, and without notifications it isn't told what the phones have changed.
 */
export function AccountRefresh() {
  useOnForeground(() =>
    persistor.writeAfter(
      retryableDispatch(prepareAccountDataIfNeed(), { message: "called from AccountRefresh" }),
    ),
  );

  const isForeground = useIsForeground();
  const [refreshes, countRefresh] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    if (!isForeground) return;
    return clock.after((15 + clock.random()) * MINUTE, () => {
      // This tells no failure: an alert for each quarter of an outage would wait for whoever looks at the tablet next.
      void readAnew();
      countRefresh();
    });
  }, [isForeground, refreshes]);
  return null;
}
