import { describeError } from "@/api/errors";

/** Takes what the voice assistant was offered. Its failures are no concern of the user. */
export const donate = (shortcut: Promise<void>): void =>
  void shortcut.catch((error: unknown) =>
    console.log("the voice shortcut was not donated:", describeError(error)),
  );
