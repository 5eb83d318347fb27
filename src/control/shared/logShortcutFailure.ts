import { describeError } from "@/api/errors";

/** Failures of the voice assistant's shortcuts are no concern of the user. */
export const logShortcutFailure = (shortcut: Promise<void>): Promise<void> =>
  shortcut.catch((error: unknown) =>
    console.log("the voice shortcut was not changed:", describeError(error)),
  );
