import { getTaveloServerStatus } from "@/api/statusPage";
import { retryableDispatch } from "@/app/start/retryableDispatch";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { reloadServerStatus, updateServerStatus } from "@/store/actions/serverStatus";
import { type AppThunk, useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound/useRequest";
import { tell } from "@/ui/dialogs";

import { isOperational, troubleOf } from "./troubles";

/**
 * Retries the action that had failed, if any. It is cleared first, so that a later outage doesn't run it
 * again.
 */
const repeatFailedAction = (): AppThunk<void> => (dispatch, getState) => {
  const { action, status } = getState().serverStatus;
  if (!action) return;
  dispatch(updateServerStatus(status, undefined));
  const repeat = async () => dispatch(action as AppThunk<unknown>);
  void retryableDispatch(repeat, { message: "called from ServerMessageScreen" });
};

export function useReload() {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const { run, busy } = useRequest({ overlay: "none" });

  const reload = async (): Promise<void> => {
    await dispatch(reloadServerStatus());
    const status = await getTaveloServerStatus();
    if (!isOperational(status)) {
      tell(i18n.t(troubleOf(status).reloadMessage));
      return;
    }
    dispatch(repeatFailedAction());
    navigation.pop();
  };

  return { isReloading: busy, onReloadPressed: () => void run({ write: reload }) };
}
