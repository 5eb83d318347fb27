import { getTaveloServerStatus } from "@/api/statusPage";
import { retryableDispatch } from "@/app/start/retryableDispatch";
import { i18n } from "@/i18n";
import { useScreenNavigation } from "@/navigation/go";
import { Alert } from "@/platform/alert";
import { reloadServerStatus, updateServerStatus } from "@/store/actions/serverStatus";
import { type AppThunk, useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound/useRequest";

import { isOperational, troubleOf } from "./troubles";

/** Runs the action that had failed, if there is one; it belongs to this trouble and not to the next. */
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
      Alert.alert("", i18n.t(troubleOf(status).reloadMessage), [{ text: i18n.t("OK") }]);
      return;
    }
    dispatch(repeatFailedAction());
    navigation.pop();
  };

  return { isReloading: busy, onReloadPressed: () => void run({ write: reload }) };
}
