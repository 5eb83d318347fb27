import { useEffect } from "react";

import { askToLeave, useLeaveQuestion } from "@/ui/hooks";

/** There is one working copy for the whole application, so there is one such mark. */
let hasUnsavedChanges = false;

/** Asks before the form's changes are given up: by leaving it, or by opening another automation over it. */
export function useUnsavedChanges(
  isChanged: boolean,
  question?: Parameters<typeof useLeaveQuestion>[1],
): void {
  useLeaveQuestion(isChanged, question);
  useEffect(() => {
    hasUnsavedChanges = isChanged;
    return () => {
      hasUnsavedChanges = false;
    };
  }, [isChanged]);
}

/** For whoever opens a form while another one may lie beneath. */
export function replaceWorkingCopy(open: () => void): void {
  if (hasUnsavedChanges) askToLeave(open);
  else open();
}
