/** Messages are keyed by field, and `_error` stands for the form as a whole. */
export type FormErrors = Record<string, string>;
export type FormValues = Record<string, unknown>;

export interface FormEntry {
  values: FormValues;
  /** The validation finds these errors in the current values. */
  errors: FormErrors;
  isSubmitting: boolean;
  /** The last submission failed with these errors; the next change clears them. */
  submitErrors?: FormErrors;
}

/** The open forms are keyed by name. They can hold passwords, so never store or log this slice. */
export type FormState = Record<string, FormEntry | undefined>;

export const initialFormState: FormState = {};

export type FormAction = { name: string } & (
  | { type: "form/opened"; values: FormValues; errors: FormErrors }
  | { type: "form/changed"; values: FormValues; errors: FormErrors }
  | { type: "form/submitting" }
  | { type: "form/submitted"; submitErrors?: FormErrors }
  | { type: "form/closed" }
);
