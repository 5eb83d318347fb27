import { describeError } from "@/api/errors";
import type { StreamEvent } from "@/api/stream";
import { echonetLiteDetectApplianceGroup } from "@/appliance_setup/state/echonetLite";
import { updateEchonetliteStateWithExpire } from "@/energy/state";
import { Actions } from "@/store/action";
import { fetchDashboard } from "@/store/actions/fetching";
import { store } from "@/store/store";

import { toActions } from "./toActions";

/** How long a live value of a home appliance counts as present. */
const EXPIRE = 20_000;

/** What one event of the stream does, beside changing the store at once. */
export function handleEvent(event: StreamEvent): void {
  const tempUnit = store.getState().account.user?.temp_unit === "f" ? "f" : "c";
  for (const action of toActions(event, tempUnit)) store.dispatch(action);

  if (event.type === "el.get.res")
    store.dispatch(
      updateEchonetliteStateWithExpire(event.appliance.id, event.state, event.createdAt.getTime(), EXPIRE),
    );
  if (event.type === "el.detect.node") void store.dispatch(echonetLiteDetectApplianceGroup(event));
  if (event.type === "matter.commissionee.fabric.updated") {
    store
      .dispatch(fetchDashboard())
      .catch((error: unknown) => console.warn("the dashboard was not fetched:", describeError(error)));
    store.dispatch(Actions.StreamMatterCommissioneeFabricUpdated({ device: event.device }));
  }
}
