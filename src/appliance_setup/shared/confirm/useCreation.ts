import { useRef } from "react";

import { i18n } from "@/i18n";
import { closeFlow, useScreenNavigation } from "@/navigation/go";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

interface Creation<Result> {
  /** An appliance is created through `applianceOnceFor`, so that saving again makes no second one. */
  write: () => Promise<Result>;
  /** A repeatable write tracks what it has already created, so it runs at every press. */
  isRepeatable?: boolean;
  refresh?: () => Promise<unknown>;
  leave?: (result: Result) => void;
  onFailure?: (failure: unknown) => void;
}

/** Runs the last write of a flow. By default it then fetches the dashboard and closes the flow. */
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
