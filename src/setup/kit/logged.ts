import { describeError } from "@/api/errors";

/** Logs a failure in place of throwing it, and answers whether the step has succeeded. */
export const logged = (step: Promise<unknown>, what: string): Promise<boolean> =>
  step.then(
    () => true,
    (error: unknown) => {
      console.warn(`${what} failed:`, describeError(error));
      return false;
    },
  );
