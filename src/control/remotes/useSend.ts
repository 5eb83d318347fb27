import { describeError } from "@/api/errors";
import { runCommand } from "@/control/state";
import type { AppThunk } from "@/store/rootState";
import { useAppDispatch } from "@/store/hooks";

/** Failures of the voice assistant's shortcuts are no concern of the user. */
export const logFailure = (shortcut: Promise<void>): Promise<void> =>
  shortcut.catch((error: unknown) =>
    console.log("the voice shortcut was not changed:", describeError(error)),
  );

/** Sends a command, which the header follows, and then offers the voice assistant the same. */
export function useSend() {
  const dispatch = useAppDispatch();
  return async (command: AppThunk<Promise<unknown>>, donate: () => Promise<void>) => {
    await dispatch(runCommand(command));
    await logFailure(donate());
  };
}
