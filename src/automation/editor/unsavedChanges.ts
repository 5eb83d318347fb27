import { useEffect } from "react";

import { askToLeave, useLeaveQuestion } from "@/ui/hooks";

/** This is a count, because a form that slides away is still mounted while its successor opens. */
let changedForms = 0;

/** Asks before the form's changes are given up: by leaving it, or by opening another automation over it. */
export function useUnsavedChanges(
  isChanged: boolean,
  question?: Parameters<typeof useLeaveQuestion>[1],
): void {
  useLeaveQuestion(isChanged, question);
  useEffect(() => {
    if (!isChanged) return;
    changedForms += 1;
    return () => {
      changedForms -= 1;
    };
  }, [isChanged]);
}

/** All forms share one working copy, so opening another asks first if an open form has unsaved changes. */
export function replaceWorkingCopy(open: () => void): void {
  if (changedForms > 0) askToLeave(open);
  else open();
}
