/*
 * Sends a bond or unbond command to the hub and sees it through to the end. Pairing and unpairing
 * differ in the command alone, so results, timeouts and failures are handled in one place. After a
 * success the dashboard is fetched before the screen is left.
 */
import { useHubCommand } from "@/appliance_control/shared/hubCommand";
import { execBleApplianceBond, execBleApplianceUnbond } from "@/appliance_control/state/bleMacroCommands";
import { i18n } from "@/i18n";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { tell } from "@/ui/dialogs";

/** `leave` runs once the hub has made or given up the bond, if the screen is still in front. */
function useBond(command: typeof execBleApplianceBond, applianceId: string, leave: () => void) {
  const dispatch = useAppDispatch();
  const { run, isWaiting } = useHubCommand();
  const finishing = useRequest({ onRefreshFailure: "nothing" });

  const start = () =>
    run({
      kind: "exec",
      send: (trackingId) => command(applianceId, trackingId),
      onResult({ error }) {
        if (!error)
          return void finishing.run({
            // The hub has already done the work, so there is nothing to write. The empty step lets
            // `useRequest` go on to the refresh and then to `leave`.
            write: async () => {},
            refresh: () => dispatch(fetchDashboard()),
            leave,
          });
        tell(
          i18n.t("Request failed. {{error_msg}}:{{error_code}}", {
            error_msg: error.msg ?? "",
            error_code: error.code ?? "",
          }),
        );
      },
      // A timeout, a failed request or an error from the hub brings a message and doesn't call
      // `leave`, so the user stays and can press the button again.
      onTimeout: () => tell(i18n.t("Request timed out")),
      onReturn: "sendAgain",
      onFailure: (failure) => showAPIAlert(failure),
    });

  return { start, isWaiting };
}

export const useParing = (applianceId: string, leave: () => void) =>
  useBond(execBleApplianceBond, applianceId, leave);

export const useUnparing = (applianceId: string, leave: () => void) =>
  useBond(execBleApplianceUnbond, applianceId, leave);
