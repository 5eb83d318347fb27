import { FormSubmissionError } from "@/api/errors";

import type { AppThunk, RootState } from "../rootState";
import type { FormAction, FormErrors, FormValues } from "./formState";

export interface FormHandlers<Values> {
  /** This runs at every change and returns a message for each invalid field, or an empty object. */
  validate?: (values: Values) => FormErrors;
  onSubmit: (values: Values) => unknown;
  onSubmitSuccess?: () => void;
  /** `failure` is absent when the values did not pass the validation. */
  onSubmitFail?: (errors: FormErrors, failure?: unknown) => void;
}

// Handlers are functions, so they are kept outside the state. This means that a form can be open only once.
const handlersOf = new Map<string, FormHandlers<never>>();

const toErrors = (failure: unknown): FormErrors => {
  if (failure instanceof FormSubmissionError) return failure.errors;
  return { _error: failure instanceof Error ? failure.message : "" };
};

/** Any screen can read, change and submit the form while the screen that calls `useForm` is mounted. */
export function createForm<Values extends object>(name: string) {
  const entryOf = (state: RootState) => state.form[name];
  const handlers = () => handlersOf.get(name) as FormHandlers<Values> | undefined;
  const check = (values: Values): FormErrors => handlers()?.validate?.(values) ?? {};

  const update =
    (change: (values: Values) => Values): AppThunk<void> =>
    (dispatch, getState) => {
      const entry = entryOf(getState());
      if (!entry) return;
      const values = change(entry.values as Values);
      dispatch({
        type: "form/changed",
        name,
        values: values as FormValues,
        errors: check(values),
      });
    };

  return {
    name,
    values: (state: RootState) => entryOf(state)?.values as Values | undefined,
    errors: (state: RootState): FormErrors | undefined => entryOf(state)?.errors,
    submitErrors: (state: RootState): FormErrors | undefined => entryOf(state)?.submitErrors,
    isSubmitting: (state: RootState): boolean => entryOf(state)?.isSubmitting ?? false,

    /** An update is ignored while the form is closed. */
    update,
    change: <Field extends keyof Values>(field: Field, value: Values[Field]) =>
      update((values) => ({ ...values, [field]: value })),

    /** Completes when the submission has succeeded or failed; the form's handlers learn which. */
    submit: (): AppThunk => async (dispatch, getState) => {
      const entry = entryOf(getState());
      const current = handlers();
      if (!entry || !current || entry.isSubmitting) return;
      if (Object.keys(entry.errors).length > 0) return current.onSubmitFail?.(entry.errors);
      dispatch({ type: "form/submitting", name });
      try {
        await current.onSubmit(entry.values as Values);
      } catch (failure) {
        const submitErrors = toErrors(failure);
        dispatch({ type: "form/submitted", name, submitErrors });
        return current.onSubmitFail?.(submitErrors, failure);
      }
      dispatch({ type: "form/submitted", name });
      current.onSubmitSuccess?.();
    },

    /** Only `useForm` calls this. */
    open: (values: Values): FormAction => ({
      type: "form/opened",
      name,
      values: values as FormValues,
      errors: check(values),
    }),
    close: (): FormAction => ({ type: "form/closed", name }),
    handle(newHandlers: FormHandlers<Values> | undefined): void {
      if (newHandlers) handlersOf.set(name, newHandlers as FormHandlers<never>);
      else handlersOf.delete(name);
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof createForm<Values>>;
