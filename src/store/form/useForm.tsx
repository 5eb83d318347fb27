import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from "react";

import { useAppDispatch, useAppSelector } from "../hooks";
import { createForm, type Form, type FormHandlers } from "./createForm";
import type { FormValues } from "./formState";

interface FormOptions<Values> extends FormHandlers<Values> {
  initialValues: Values;
  /** With this set, the form starts over and drops the user's input whenever the initial values change. */
  followsInitialValues?: boolean;
}

interface OpenForm {
  name: string;
  initialValues: FormValues;
}

/** Keeps the form open while the calling component is mounted. */
export function useForm<Values extends object>(form: Form<Values>, options: FormOptions<Values>) {
  const { initialValues, followsInitialValues, ...handlers } = options;
  const dispatch = useAppDispatch();
  const version = followsInitialValues ? JSON.stringify(initialValues) : "";
  const [start, setStart] = useState({ version, initialValues });
  if (start.version !== version) setStart({ version, initialValues });

  useLayoutEffect(() => form.handle(handlers));
  useLayoutEffect(() => {
    dispatch(form.open(start.initialValues));
  }, [dispatch, form, start]);
  useLayoutEffect(
    () => () => {
      dispatch(form.close());
      form.handle(undefined);
    },
    [dispatch, form],
  );

  return {
    values: useAppSelector(form.values) ?? initialValues,
    errors: useAppSelector(form.errors) ?? {},
    submitErrors: useAppSelector(form.submitErrors),
    isSubmitting: useAppSelector(form.isSubmitting),
    /** `FormScope` hands this on to the fields. */
    scope: { name: form.name, initialValues: initialValues as FormValues } satisfies OpenForm,
  };
}

const FormContext = createContext<OpenForm | undefined>(undefined);

/** The fields inside bind to this form by their names. */
export function FormScope({ scope, children }: { scope: OpenForm; children: ReactNode }) {
  return <FormContext value={scope}>{children}</FormContext>;
}

export function useField<Value = string>(field: string) {
  const form = useContext(FormContext);
  if (!form) throw new Error(`the field "${field}" stands outside a FormScope`);
  const dispatch = useAppDispatch();
  // The first render happens before the form is in the store.
  const value = useAppSelector((state) => (state.form[form.name]?.values ?? form.initialValues)[field]);
  return {
    name: field,
    value: value as Value,
    onChange: (newValue: Value) => {
      dispatch(createForm<FormValues>(form.name).change(field, newValue));
    },
  };
}
