import type { AppAction, AppReducer } from "../action";
import { type FormAction, type FormEntry, type FormState, initialFormState } from "./formState";

function reduceEntry(entry: FormEntry | undefined, action: FormAction): FormEntry | undefined {
  if (action.type === "form/opened")
    return { values: action.values, errors: action.errors, isSubmitting: false };
  // The other actions can arrive after the form has been closed.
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

const isFormAction = (action: AppAction): action is FormAction => action.type.startsWith("form/");

export const formReducer: AppReducer<FormState> = (state = initialFormState, action) => {
  if (!isFormAction(action)) return state;
  const { [action.name]: entry, ...others } = state;
  const changed = reduceEntry(entry, action);
  if (changed === entry) return state;
  return changed ? { ...others, [action.name]: changed } : others;
};
