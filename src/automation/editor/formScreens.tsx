import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { toWorkingCopy } from "@/automation/state";
import {
  asEdited,
  createAutomationOnce,
  removeAutomation,
  saveEditedAutomation,
} from "@/automation/state/saving";
import { differsFrom } from "@/automation/state/workingCopy";
import { i18n } from "@/i18n";
import type { Automation } from "@/model/automation";
import { toText } from "@/model/json";
import { rememberTries } from "@/model/values";
import { closeFlow } from "@/navigation/go";
import type { ScreenProps } from "@/navigation/params";
import { fetchAutomations } from "@/store/actions/fetching";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { OutlinedButton } from "@/ui/buttons";
import { askToConfirm, tell } from "@/ui/dialogs";
import { useLeaveQuestion, useOpened } from "@/ui/hooks";

import { discardQuestion } from "../shared/discardQuestion";
import { AutomationView } from "./form/AutomationView";
import { TestAndShare } from "./form/TestAndShare";
import { causeOf, titleOfFailedCreation, useEditor } from "./useEditor";

export function AutomationsNewScreen({ params, navigation }: ScreenProps<"AutomationNew">) {
  const dispatch = useAppDispatch();
  const [create] = useState(createAutomationOnce);
  const { initialized } = useEditor({
    save: (automation) => dispatch(create(automation)),
    onFailure: (failure) => tell({ title: titleOfFailedCreation(failure) }),
    onRefreshFailure: "alert",
    leave: params?.isFromTutorial ? () => closeFlow(navigation) : undefined,
  });
  useLeaveQuestion(!initialized, discardQuestion());
  return (
    <AutomationView placeholder={toWorkingCopy().name}>
      <TestAndShare />
    </AutomationView>
  );
}

export function AutomationsUpdateScreen({ params }: ScreenProps<"AutomationUpdate">) {
  const dispatch = useAppDispatch();
  const { id } = params.automation;
  const state = useAppSelector(({ automation }) => automation);
  const stored = useAppSelector(({ account }) => account.rules.home_appliances.find((one) => one.id === id));
  const isChanged = (from: Automation) => differsFrom(state, toWorkingCopy(from));
  const opened = useOpened(params.automation, stored, isChanged);
  const [toEdit] = useState(rememberTries<Automation>);
  useEditor({
    opened,
    save: (automation) => dispatch(saveEditedAutomation(toEdit(asEdited(opened), automation.with({ id })))),
    onFailure: (failure) => showAPIAlert(causeOf(failure), { title: i18n.t("Failed to update automation") }),
    onRefreshFailure: "nothing",
  });
  useLeaveQuestion(isChanged(opened));
  return (
    <AutomationView isAutomationEdited placeholder={opened.name}>
      <TestAndShare id={id} />
      {id ? <DeleteButton id={id} name={state.name} /> : null}
    </AutomationView>
  );
}

function DeleteButton({ id, name }: { id: string; name: string }) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const remove = () =>
    run({
      write: () => dispatch(removeAutomation(id)),
      refresh: () => dispatch(fetchAutomations()),
      leave: true,
      onFailure: () => tell({ title: i18n.t("Failed to delete automation") }),
      onRefreshFailure: "nothing",
    });
  return (
    <OutlinedButton
      itemId={GAScreenItemID.Automation_Delete_Button}
      label={i18n.t("Delete automation")}
      onPress={() => askToConfirm({ title: i18n.t("Delete {{name}}?", { name }) }, remove)}
      variant="danger"
    />
  );
}

/** Makes an automation of a shared or a suggested one, which the cloud has already fitted to the home. */
export function AutomationsSharedScreen({ params }: ScreenProps<"AutomationShared">) {
  const dispatch = useAppDispatch();
  const [create] = useState(createAutomationOnce);
  const { automation: opened, warnings = {}, view_analytics_event: viewed } = params.automationShared;
  const origin = {
    shared_automation_id: toText(viewed?.parameters?.id),
    recommend_automation_id: params.automationRecommendationId,
  };
  useEditor({
    opened,
    save: (automation) => dispatch(create(automation.with(origin))),
    onFailure: (failure) => showAPIAlert(failure, { title: titleOfFailedCreation(failure) }),
    onRefreshFailure: "nothing",
  });
  useLeaveQuestion(true, discardQuestion());
  return <AutomationView placeholder={opened.name} warnings={warnings} />;
}
