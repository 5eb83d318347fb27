import { i18n } from "@/i18n";
import type { AppThunk } from "@/store/rootState";

import { useScreenAlerts } from "../parts/useScreenAlerts";
import { useHubCommand } from "../shared/hubCommand";

/** Lets the hub run a macro. Success passes in silence; everything else is told by an alert. */
export function useMacroRun() {
  const { alert, apiAlert } = useScreenAlerts();
  const { run, isWaiting } = useHubCommand();

  const runMacro = (send: (trackingId: string) => AppThunk) =>
    run({
      kind: "exec",
      send,
      onResult({ error }) {
        if (!error) return;
        console.log("exec error occurred. error.code:", error.code);
        const values = { error_msg: error.msg ?? "", error_code: error.code ?? "" };
        alert("", i18n.t("Request failed. {{error_msg}}:{{error_code}}", values));
      },
      onTimeout: () => alert("", i18n.t("Request timed out")),
      onReturn() {},
      onFailure: apiAlert,
    });

  return { runMacro, isRunning: isWaiting };
}
