import { createAutomationEvent, logEvent } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { type Automation, concernsUser } from "@/model/automation";
import { isGeofenceTrigger } from "@/model/automationTrigger";
import { carryOver, type Edit } from "@/model/values";
import { Actions } from "@/store/action";
import { createAutomation, deleteAutomation, updateAutomation } from "@/store/actions/automations";
import { createOnce, toContent } from "@/store/actions/createOnce";
import { refreshed } from "@/store/actions/failures";
import { fetchAutomations } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { askForLocationAlways } from "@/store/permissions/askForLocation";
import type { AppThunk, RootState } from "@/store/rootState";

import { toWorkingCopy, withoutOwnKind } from "./automationReducer";
import { buildAutomationFromAutomationState } from "./workingCopy";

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
    const home = automation.home ? { id: automation.home } : undefined;
    await dispatch(updateAutomation(automation, home));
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
export const switchAutomation = (id: string | undefined, isActive: boolean) =>
  onNewest(fetchAutomations, (state) => async (dispatch) => {
    const changed = storedIn(state)
      .find((automation) => automation.id === id)
      ?.with({ isActive });
    if (!changed || !(await dispatch(maySave(changed)))) return;
    await dispatch(saveAutomation(changed));
    await refreshed(dispatch(fetchAutomations()), "failed to fetch automation: ");
  });

/** An editor's automation lacks what the working copy doesn't hold, which is no change of the user's. */
export const asEdited = (automation: Automation): Automation =>
  buildAutomationFromAutomationState(toWorkingCopy(automation), automation.id) ?? automation;

/** The days of a time filter depend on its times, so it stands in a list, which `carryOver` changes as a whole. */
const apart = (automation: Automation) => ({
  automation: automation.with({ filterDatetime: undefined }),
  time: [automation.filterDatetime] as const,
});

/** Saves what an editor has made of a stored automation, which is given `asEdited`. */
export const saveEditedAutomation = ({ opened, edited, tried = opened }: Edit<Automation>) =>
  onNewest(fetchAutomations, (state) => {
    const newest = storedIn(state).find(({ id }) => id === edited.id);
    if (!newest) return saveAutomation(edited);
    const edit = { opened: apart(opened), edited: apart(edited), tried: apart(tried) };
    const { automation, time } = carryOver(edit, apart(asEdited(newest)));
    // One member may have changed the trigger, and another a condition.
    const conditions = { filterDatetime: time[0], ...withoutOwnKind(automation.triggers[0]?.type) };
    return saveAutomation(automation.with(conditions));
  });

function contentOf(automation: Automation): string {
  const { name, isActive, triggers, actions, filters, filterDatetime, intervalLevel, notification } =
    automation;
  const settings = [name, isActive, filters, filterDatetime?.toJson(), intervalLevel, notification];
  return toContent(settings, [...triggers, ...actions]);
}

/** Saving can be tried again without making a second automation. */
export function createAutomationOnce() {
  const once = createOnce<Automation, Automation>({ fetch: fetchAutomations, select: storedIn, contentOf });

  return (automation: Automation): AppThunk =>
    async (dispatch, getState) => {
      const record = automation.with({ id: undefined, home: getState().account.home?.id });
      const update = ({ id }: Automation) => updateAutomation(record.with({ id }));
      const { id = "" } = await dispatch(once(record, createAutomation(record), update));
      dispatch(keep(id, record.with({ id })));
      void logEvent(createAutomationEvent(id, record)).catch(
        logFailure("the new automation was not logged:"),
      );
    };
}
