import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import { clock } from "@/platform/clock";
import { crashReporter } from "@/platform/crashReporter";
import { phone } from "@/platform/phone";
import { RouteBAuthStore, type RouteBCredential } from "@/platform/routeBStore";
import { tell } from "@/ui/dialogs";

import { VALID_ROUTE_B_ID_LENGTH, VALID_ROUTE_B_PASSWORD_LENGTH } from "./routeBPair";

// Stored pairs only spare the user some typing, so failures of the store are not shown.

export function storePair(pair: RouteBCredential): void {
  if (phone.os === "android")
    RouteBAuthStore.saveCredential(pair).catch((error: unknown) => crashReporter.captureException(error));
  else
    RouteBAuthStore.setValue(pair, String(clock.now())).catch(logFailure("the Route B pair was not stored:"));
}

/** On iOS the user chooses among all stored pairs, each with the time at which it was saved. */
export async function listPairs(): Promise<(RouteBCredential & { savedAt: number })[]> {
  const entries = await RouteBAuthStore.entries().catch(() => ({}));
  return Object.entries(entries).map(([key, pair]) => ({ ...pair, savedAt: Number(key) }));
}

/** On Android the phone's store hands out a single pair. */
export async function takePair(): Promise<RouteBCredential | undefined> {
  const pair = await RouteBAuthStore.getCredential().catch((error: unknown) => {
    crashReporter.captureMessage(`RouteBAuthStore.getCredential: ${String(error)}`);
    crashReporter.captureException(error);
  });
  if (!pair?.id || !pair.password) return undefined;
  if (pair.id.length === VALID_ROUTE_B_ID_LENGTH && pair.password.length === VALID_ROUTE_B_PASSWORD_LENGTH)
    return pair;
  tell(i18n.t("Non Route B ID/Password was selected."));
  return undefined;
}
