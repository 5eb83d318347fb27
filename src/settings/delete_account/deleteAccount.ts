import { client } from "@/api/client";
import { isUnauthorizedError, logFailure } from "@/api/errors";
import { RouteBAuthStore } from "@/platform/routeBStore";
import { isUnanswered } from "@/store/actions/failures";
import type { AppThunk } from "@/store/hooks";

const askForAccount = (): Promise<"exists" | "deleted" | "unknown"> =>
  client.FetchSettings().then(
    () => "exists",
    (failure) => (isUnauthorizedError(failure) ? "deleted" : "unknown"),
  );

/** Also removes what the phone would keep for the user's next login. */
export const deleteAccount = (): AppThunk => async (_dispatch, getState) => {
  const { user } = getState().account;
  const removePairs = () =>
    RouteBAuthStore.removeAll(user?.id ?? "").catch(logFailure("the Route B pairs were not removed:"));
  try {
    await client.DeleteAccount();
  } catch (failure) {
    const account = isUnanswered(failure) ? await askForAccount() : "exists";
    // Nobody could remove the pairs of a deleted account later.
    if (account === "unknown") await removePairs();
    if (account !== "deleted") throw failure;
  }
  await removePairs();
};
