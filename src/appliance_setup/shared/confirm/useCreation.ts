import { useRef } from "react";

import { i18n } from "@/i18n";
import { closeFlow, useScreenNavigation } from "@/navigation/go";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

interface Creation<Result> {
  write: () => Promise<Result>;
  /** The write knows by itself what it has created, and has to run at every press. */
  isRepeatable?: boolean;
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
  // The flow stays open if something else has come to the front during the write, and the user may save again.
  const created = useRef<{ result: unknown }>(undefined);

  return <Result>({ write, isRepeatable, ...creation }: Creation<Result>): void => {
    const writeOnce = async () => {
      if (!created.current) created.current = { result: await write() };
      return created.current.result as Result;
    };
    void run({
      write: isRepeatable ? write : writeOnce,
      refresh: () => dispatch(fetchDashboard()),
      leave: () => closeFlow(navigation),
      ...creation,
    });
  };
}
