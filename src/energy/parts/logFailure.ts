import { describeError } from "@/api/errors";

/** For loads whose failure the user is not told of: the screen keeps what it has. */
export const logFailure = (failure: unknown): void =>
  console.log("the energy data was not fetched:", describeError(failure));
