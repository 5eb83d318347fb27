import { useState } from "react";

import { SaveButton } from "@/ui/header";
import { useEditedCopy, useLeaveQuestion } from "@/ui/hooks";
import { useHeader } from "@/ui/stack";

interface EditorOptions<Value> {
  onSave: (edited: Value) => void;
  /** Save is disabled until the first change. It stays enabled when that change is undone. */
  waitsForChange?: boolean;
}

/** The hook keeps an automation's working copy, puts Save into the header and asks before changes are lost. */
export function useEditor<Value extends object>(
  opened: Value,
  { onSave, waitsForChange }: EditorOptions<Value>,
) {
  const { copy, replace, isChanged } = useEditedCopy(opened);
  const [wasChanged, setWasChanged] = useState(false);
  if (isChanged && !wasChanged) setWasChanged(true);
  useLeaveQuestion(isChanged);
  useHeader({ right: <SaveButton disabled={waitsForChange && !wasChanged} onPress={() => onSave(copy)} /> });
  return [copy, replace, isChanged] as const;
}
