import { useEffect, useState } from "react";

import type { FoundBleDevice } from "@/api/stream";
import { type HubResults, useHubCommand } from "@/appliance_control/shared/hubCommand";
import { scanBleMacro } from "@/appliance_control/state/bleMacroCommands";
import { i18n } from "@/i18n";
import type { Device } from "@/model/device";
import { messageOf } from "@/store/actions/failures";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useLatest } from "@/ui/hooks";

import { toScanFilter } from "./foundDevices";

interface Outcome {
  found?: FoundBleDevice[];
  problem?: string;
}

function judge({ error, results }: HubResults["scan"]): Outcome {
  const { code = 0 } = error ?? {};
  if (code > 0) return { problem: i18n.t("Scan fail with error. error code: {{code}}", { code }) };
  return results?.length ? { found: results } : { problem: i18n.t("Couldn't find the device") };
}

/** Lists the devices that the hub hears nearby. Another search text starts a new scan. */
export function useRawScan(device: Device, searchText: string) {
  const { run, isWaiting } = useHubCommand();
  const [outcome, setOutcome] = useState<Outcome>({});

  const scan = useLatest((text: string) => {
    setOutcome({});
    run({
      kind: "scan",
      send: (tracking_id) =>
        scanBleMacro({ device, tracking_id, duration_ms: 10_000, max_found: 20, filter: toScanFilter(text) }),
      // A scan that was sent again ends twice, and the user may already be choosing among what the first one found.
      onResult: (result) => setOutcome((shown) => (shown.found ? shown : judge(result))),
      onTimeout: () => setOutcome({ problem: i18n.t("Timeout occurred while scanning.") }),
      onReturn: "sendAgain",
      onFailure(failure) {
        showAPIAlert(failure);
        setOutcome({ problem: messageOf(failure) });
      },
    });
  });
  useEffect(() => scan(searchText), [scan, searchText]);

  return { ...outcome, isScanning: isWaiting };
}
