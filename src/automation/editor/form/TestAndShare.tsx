import { GAScreenItemID } from "@/api/analytics";
import { client } from "@/api/client";
import { buildAutomationFromAutomationState, isAutomationStateValid } from "@/automation/state/workingCopy";
import { i18n } from "@/i18n";
import { crashReporter } from "@/platform/crashReporter";
import { refreshed } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { Button } from "@/ui/buttons";

import { ShareButton } from "../../sharing/ShareButton";

function tellFailedTest(failure: unknown): void {
  crashReporter.captureException(failure);
  showAPIAlert(failure, { title: i18n.t("Failed to test the automation") });
}

/** Both buttons use what the form holds, saved or not; `id` is that of a stored automation. */
export function TestAndShare({ id }: { id?: string }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onFailure: tellFailedTest });
  const state = useAppSelector(({ automation }) => automation);
  const homeId = useAppSelector(({ account }) => account.home?.id ?? "");
  const isValid = isAutomationStateValid(state);
  const build = () => buildAutomationFromAutomationState({ ...state, home: state.home ?? homeId }, id);

  const test = async () => {
    const automation = build();
    const hasRun =
      automation && (await run({ write: () => client.AutomationOperationTest(homeId, automation) }));
    // No stream event tells the tiles what the actions have changed.
    if (hasRun) await refreshed(dispatch(fetchDashboard()), "failed to fetch the dashboard:");
  };

  return (
    <>
      <Button
        disabled={!isValid}
        itemId={GAScreenItemID.Automation_Test_Button}
        label={i18n.t("Test automation")}
        onPress={test}
      />
      <ShareButton build={build} isValid={isValid} name={state.name} />
    </>
  );
}
