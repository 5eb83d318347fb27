import { createAutomationEvent, logEvent } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { askForLocationAlways } from "@/automation/state/permissions/askForLocation";
import { type Automation, concernsUser } from "@/model/automation";
import { isGeofenceTrigger } from "@/model/automationTrigger";
import { Actions } from "@/store/action";
import { createAutomation, deleteAutomation, updateAutomation } from "@/store/actions/automations";
import { refreshed } from "@/store/actions/failures";
import { fetchAutomations } from "@/store/actions/fetching";
import type { AppThunk, RootState } from "@/store/rootState";

function replaced(list: Automation[], id: string | undefined, saved: Automation[]): Automation[] {
  const isKnown = list.some((automation) => automation.id === id);
  return isKnown
    ? list.flatMap((automation) => (automation.id === id ? saved : automation))
    : [...list, ...saved];
}

/** Stores what the cloud has accepted, so that the lists are right even when the refresh after it fails. */
const keep =
  (id: string | undefined, ...saved: Automation[]): AppThunk<void> =>
  (dispatch, getState) => {
    const { rules, geofenceAutomationsFromEachHome: located } = getState().account;
    const watched = saved.filter(({ triggers }) => triggers.some(isGeofenceTrigger));
    dispatch(
      Actions.Automations({
        automations: { ...rules, home_appliances: replaced(rules.home_appliances, id, saved) },
        geofenceAutomationsFromEachHome: replaced(located, id, watched),
      }),
    );
  };

/** The user's own active location automation needs the permission. After a refusal the user knows why. */
export const maySave =
  (automation: Automation): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) =>
    !automation.activeGeoAutomation() ||
    !concernsUser(automation, getState().account.user) ||
    dispatch(askForLocationAlways());

export const saveAutomation =
  (automation: Automation): AppThunk =>
  async (dispatch) => {
    // The heatstroke alert's screen stays open in its tab while another tab switches the home.
    await dispatch(updateAutomation(automation, automation.home ? { id: automation.home } : undefined));
    dispatch(keep(automation.id, automation));
  };

export const removeAutomation =
  (id: string): AppThunk =>
  async (dispatch) => {
    await dispatch(deleteAutomation(id));
    dispatch(keep(id));
  };

const storedIn = ({ account }: RootState) => account.rules.home_appliances;

/** The switch in a list's cell dispatches this. */
export const switchAutomation =
  (id: string | undefined, isActive: boolean): AppThunk =>
  async (dispatch, getState) => {
    const stored = storedIn(getState()).find((automation) => automation.id === id);
    const changed = stored?.with({ isActive });
    if (!changed || !(await dispatch(maySave(changed)))) return;
    await dispatch(saveAutomation(changed));
    await refreshed(dispatch(fetchAutomations()), "failed to fetch automation: ");
  };

/** The cloud stores these fields unchanged, so they identify an automation whose creation got no reply. */
const markOf = ({ name, triggers, actions }: Automation) =>
  JSON.stringify([name, ...[...triggers, ...actions].map(({ type }) => type)]);

/**
 * Saving can be retried safely. A request whose reply was lost may still have created the automation, so the
 * next try updates that one instead of creating a second.
 */
export function createAutomationOnce() {
  const tried = new Set<string>();
  let earlier: Set<string | undefined> | undefined;

  return (automation: Automation): AppThunk =>
    async (dispatch, getState) => {
      if (earlier) await dispatch(fetchAutomations());
      earlier ??= new Set(storedIn(getState()).map(({ id }) => id));
      const made = storedIn(getState()).find((one) => !earlier?.has(one.id) && tried.has(markOf(one)))?.id;
      tried.add(markOf(automation));
      const record = automation.with({ home: getState().account.home?.id });
      if (made) await dispatch(updateAutomation(record.with({ id: made })));
      const id = made ?? (await dispatch(createAutomation(record))).id;
      dispatch(keep(id, record.with({ id })));
      void logEvent(createAutomationEvent(id, record)).catch(
        logFailure("the new automation was not logged:"),
      );
    };
}
