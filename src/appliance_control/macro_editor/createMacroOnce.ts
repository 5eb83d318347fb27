/*
 * Creates the macro of a button, or updates it when an earlier try has already stored it. The two
 * are matched by the button's uuid in the dashboard's data.
 */
import { client } from "@/api/client";
import type { ButtonTemplate } from "@/api/operations/partnerDevices";
import { appliancesIn } from "@/appliance_setup/state/registrations";
import { createOnce } from "@/store/actions/createOnce";
import { fetchDashboard } from "@/store/actions/fetching";
import type { RootState } from "@/store/rootState";

/**
 * A uuid without a macro gives an empty id.
 */
const macrosIn = (state: RootState) =>
  appliancesIn(state).flatMap((appliance) =>
    appliance.type === "BLE_PRIVATE"
      ? Object.entries(appliance.ble.macros).map(([uuid, macro]) => ({ uuid, id: macro?.id ?? "" }))
      : [],
  );

/** Saving a macro's button can be tried again without making a second one, if the button keeps its uuid. */
export function createMacroOnce() {
  const once = createOnce<{ uuid: string }, { uuid: string; id: string }>({
    fetch: fetchDashboard,
    select: macrosIn,
    // Only the uuid is compared, so a second try with another name or address still finds the
    // first macro and updates it with the new values.
    contentOf: ({ uuid }) => uuid,
  });
  return (appliance: string, address: string, macro: string, button: ButtonTemplate) =>
    once(
      button,
      () => client.PostBleMacroPrivateMacros(appliance, address, macro, button),
      ({ id }) =>
        () =>
          client.UpdateBlePrivateMacros(id, address, macro, button),
    );
}
