import { i18n } from "@/i18n";
import { closeFlow, useScreenNavigation } from "@/navigation/go";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

interface Creation<Result> {
  write: () => Promise<Result>;
  refresh?: () => Promise<unknown>;
  leave?: (result: Result) => void;
  onFailure?: (failure: unknown) => void;
}

/** The last write of a flow. Unless told otherwise it fetches the dashboard with the new tile and closes the flow. */
export function useCreation() {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const { run } = useRequest({
    onFailure: (failure) => showAPIAlert(failure, { fallbackMessage: i18n.t("Failed to save appliance") }),
    onRefreshFailure: "nothing",
  });
  return <Result>(creation: Creation<Result>): void =>
    void run({ refresh: () => dispatch(fetchDashboard()), leave: () => closeFlow(navigation), ...creation });
}
