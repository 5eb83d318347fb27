import type { Reducer } from "@reduxjs/toolkit";

import {
  type FormEntry,
  type FormErrors,
  type FormState,
  type FormValues,
  initialFormState,
} from "./formState";

export type FormAction = { name: string } & (
  | { type: "form/opened"; values: FormValues; errors: FormErrors }
  | { type: "form/changed"; values: FormValues; errors: FormErrors }
  | { type: "form/submitting" }
  | { type: "form/submitted"; submitErrors?: FormErrors }
  | { type: "form/closed" }
);

function reduceEntry(entry: FormEntry | undefined, action: FormAction): FormEntry | undefined {
  if (action.type === "form/opened")
    return { values: action.values, errors: action.errors, isSubmitting: false };
  // The rest can come late, from a form that has been closed.
  if (!entry) return undefined;
  switch (action.type) {
    case "form/changed":
      return { values: action.values, errors: action.errors, isSubmitting: entry.isSubmitting };
    case "form/submitting":
      return { ...entry, isSubmitting: true, submitErrors: undefined };
    case "form/submitted":
      return { ...entry, isSubmitting: false, submitErrors: action.submitErrors };
    case "form/closed":
      return undefined;
  }
}

export const formReducer: Reducer<FormState> = (state = initialFormState, plain) => {
  if (!plain.type.startsWith("form/")) return state;
  const action = plain as FormAction;
  const { [action.name]: entry, ...others } = state;
  const changed = reduceEntry(entry, action);
  if (changed === entry) return state;
  return changed ? { ...others, [action.name]: changed } : others;
};
