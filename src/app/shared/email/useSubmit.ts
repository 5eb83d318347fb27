import { useState } from "react";

/** A form's request, one at a time. Its failure is told and leaves the form as it is. */
export function useSubmit(request: () => Promise<void>, tellFailure: (failure: unknown) => void) {
  const [submitting, setSubmitting] = useState(false);
  const submit = () => {
    if (submitting) return;
    setSubmitting(true);
    void request()
      .catch(tellFailure)
      .finally(() => setSubmitting(false));
  };
  return { submitting, submit };
}
