import { logFailure } from "@/api/errors";
import type { StreamEvent } from "@/api/stream";
import { echonetLiteDetectApplianceGroup } from "@/appliance_setup/state/echonetLite";
import { updateEchonetliteStateWithExpire } from "@/energy/state";
import { Actions } from "@/store/action";
import { fetchDashboard } from "@/store/actions/fetching";
import { store } from "@/store/store";

import { toActions } from "./toActions";

/** A live value of a home appliance counts as current for this long. */
const EXPIRE = 20_000;

/** Dispatches the actions for a stream event at once, and then runs its side effects. */
export function handleEvent(event: StreamEvent): void {
  const tempUnit = store.getState().account.user?.temp_unit === "f" ? "f" : "c";
  for (const action of toActions(event, tempUnit)) store.dispatch(action);

  if (event.type === "el.get.res")
    store.dispatch(
      updateEchonetliteStateWithExpire(event.appliance.id, event.state, event.createdAt.getTime(), EXPIRE),
    );
  if (event.type === "el.detect.node") void store.dispatch(echonetLiteDetectApplianceGroup(event));
  if (event.type === "matter.commissionee.fabric.updated") {
    store.dispatch(fetchDashboard()).catch(logFailure("the dashboard was not fetched:", "warn"));
    store.dispatch(Actions.StreamMatterCommissioneeFabricUpdated({ device: event.device }));
  }
}
