import { client } from "@/api/client";
import { describeError } from "@/api/errors";
import type { StreamEvent } from "@/api/stream";
import { updateEchonetliteStateWithExpire } from "@/energy/state";
import { i18n } from "@/i18n";
import { ActionType } from "@/store/actionTypes";
import { fetchDashboard } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/hooks";
import { store } from "@/store/store";

import { toActions } from "./toActions";

/** How long a live value of a home appliance counts as present. */
const EXPIRE = 20_000;

type Detected = Extract<StreamEvent, { type: "el.detect.node" }>;

/** A found node may turn out to be a fuel cell with its heater: then the two are offered as one. */
const echonetLiteDetectApplianceGroup =
  (event: Detected): AppThunk =>
  async (dispatch) => {
    try {
      const detectResponse = await client.DetectEchonetLiteApplianceGroup(event);
      if (!detectResponse) return;
      dispatch({
        type: ActionType.DetectEchonetLiteAppliance,
        detectApplianceAndScanResponse: {
          type: "EchonetLiteApplianceGroup",
          detectResponse,
          setupName: i18n.t("EneFarm"),
          setupImage: "ico_ene_farm",
        },
      });
    } catch (error) {
      console.warn("the found appliance was not identified:", describeError(error));
    }
  };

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
    store.dispatch({ type: ActionType.StreamMatterCommissioneeFabricUpdated, device: event.device });
  }
}
