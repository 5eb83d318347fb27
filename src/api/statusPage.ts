import { isObject, toObject, toRequiredList, toText } from "@/model/json";
import { clock } from "@/platform/clock";

import { HttpFailure } from "./errors";
import { repeatedOnce } from "./http/repeat";
import { fetchTransport, type Transport } from "./http/transport";
import { settings } from "./settings";

const TIMEOUT = 15_000;

async function GetStatusPageSummary(transport: Transport = fetchTransport): Promise<unknown> {
  const url = `${settings.statusPage.endpoint}/api/v2/summary.json`;
  const end = clock.now() + TIMEOUT;
  const reply = await repeatedOnce(async () => {
    // Both tries share one budget, since a user is waiting behind a failure already.
    const timeout = end - clock.now();
    if (timeout <= 0) throw new HttpFailure("no time left for a repeat", "ECONNABORTED");
    return transport({ method: "GET", url, timeout });
  });
  return reply.data;
}

/** The status is "operational", "under_maintenance", or another word that means trouble. */
export async function getTaveloServerStatus(transport?: Transport): Promise<string> {
  const summary = toObject(await GetStatusPageSummary(transport), "summary");
  const component = toRequiredList(summary.components, "components").find(
    (item) => isObject(item) && item.name === settings.statusPage.component,
  );
  if (!isObject(component)) throw new Error("Can not get response of public api");
  return toText(component.status) ?? "";
}
