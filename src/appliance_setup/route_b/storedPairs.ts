import { clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";
import { RouteBAuthStore, type RouteBCredential } from "@/platform/routeBStore";
import type { AppThunk } from "@/store/hooks";

/** `savedAt` is in milliseconds since 1970. */
export type StoredPair = RouteBCredential & { savedAt: number };

// Stored pairs only spare the user some typing, so failures of the store are not shown.
const report = (error: unknown): void => void crashReporter.captureException(error);

export const storePair =
  (pair: RouteBCredential): AppThunk =>
  async (_dispatch, getState) => {
    const { user } = getState().account;
    if (user?.id) await RouteBAuthStore.setValue(pair, String(clock.now()), user.id).catch(report);
  };

/** Lists what the signed-in user has saved on this phone. */
export const listPairs = (): AppThunk<Promise<StoredPair[]>> => async (_dispatch, getState) => {
  const { user } = getState().account;
  const entries = user?.id ? await RouteBAuthStore.entries(user.id).catch(report) : undefined;
  return Object.entries(entries ?? {}).map(([key, pair]) => ({ ...pair, savedAt: Number(key) }));
};
