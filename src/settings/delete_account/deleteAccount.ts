import { client } from "@/api/client";
import { logFailure } from "@/api/errors";
import { RouteBAuthStore } from "@/platform/routeBStore";
import type { AppThunk } from "@/store/hooks";

/** Also removes what the phone would keep for the user's next login. */
export const deleteAccount = (): AppThunk => async (_dispatch, getState) => {
  const { user } = getState().account;
  await client.DeleteAccount();
  if (user?.id)
    await RouteBAuthStore.removeAll(user.id).catch(logFailure("the Route B pairs were not removed:"));
};
