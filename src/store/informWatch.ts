import { phone } from "@/platform/phone";
import { watch } from "@/platform/watch";

import type { RootState } from "./rootState";

/** The phone sends this to the watch app. */
export const toWatchAppInfo = ({ auth, account }: RootState) => ({
  accessToken: auth.accessToken ?? "",
  tempUnit: account.user?.temp_unit ?? "c",
  selectedHomeId: account.home?.id ?? "",
});

export async function informWatch(state: RootState): Promise<void> {
  if (phone.os === "ios" && (await watch.isReachable())) watch.send(toWatchAppInfo(state));
}
