import { logFailure } from "@/api/errors";

/** Failures of the voice assistant's shortcuts are no concern of the user. */
export const logShortcutFailure = (shortcut: Promise<void>): Promise<void> =>
  shortcut.catch(logFailure("the voice shortcut was not changed:"));
