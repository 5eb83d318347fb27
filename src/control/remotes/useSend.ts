import { logShortcutFailure } from "@/control/shared/logShortcutFailure";
import { runCommand } from "@/control/state";
import { useAppDispatch } from "@/store/hooks";
import type { AppThunk } from "@/store/rootState";

/** Sends a command, which the header follows, and then offers the voice assistant the same. */
export function useSend() {
  const dispatch = useAppDispatch();
  return async (command: AppThunk<Promise<unknown>>, donate: () => Promise<void>) => {
    await dispatch(runCommand(command));
    await logShortcutFailure(donate());
  };
}
