import { useLayoutEffect } from "react";

import { UpdateGeofenceFailError } from "@/api/errors";
import { initAutomation } from "@/automation/state";
import { maySave } from "@/automation/state/saving";
import { buildAutomationFromAutomationState, isAutomationStateValid } from "@/automation/state/workingCopy";
import { i18n } from "@/i18n";
import type { Automation } from "@/model/automation";
import { crashReporter } from "@/platform/crashReporter";
import { fetchAutomations } from "@/store/actions/fetching";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { SaveButton } from "@/ui/header";
import { useHeader } from "@/ui/stack";

interface Editor {
  /** The working copy starts as this automation, or as a blank one. */
  opened?: Automation;
  /** The callback gets the automation built from the working copy, without an id. */
  save: (automation: Automation) => Promise<unknown>;
  onFailure: (failure: unknown) => void;
  onRefreshFailure: "alert" | "nothing";
  /** Without this callback the editor goes back one screen. */
  leave?: () => void;
}

/** A geofence that could not be registered wraps the phone's own error, which is the real cause. */
export const causeOf = (failure: unknown): unknown =>
  failure instanceof UpdateGeofenceFailError ? failure.error : failure;

export const titleOfFailedCreation = (failure: unknown): string =>
  failure instanceof UpdateGeofenceFailError ? failure.message : i18n.t("Failed to save automation");

/** Fills the working copy, and gives the header a button that saves it. */
export function useEditor({ opened, save, onFailure, onRefreshFailure, leave }: Editor) {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const state = useAppSelector(({ automation }) => automation);
  useLayoutEffect(() => void dispatch(initAutomation(opened)), [dispatch, opened]);

  const onSave = async () => {
    const automation = buildAutomationFromAutomationState(state);
    if (!automation || !(await dispatch(maySave(automation)))) return;
    await run({
      write: () => save(automation),
      refresh: () => dispatch(fetchAutomations()),
      leave: leave ?? true,
      onRefreshFailure,
      onFailure: (failure) => {
        crashReporter.captureException(causeOf(failure));
        onFailure(failure);
      },
    });
  };
  useHeader({ right: <SaveButton disabled={!isAutomationStateValid(state)} onPress={onSave} /> });
  return state;
}
