import { client } from "@/api/client";
import { fetchTodaysHomeEnergy } from "@/energy/state";
import type { AutomationEnergy, JepxNotification } from "@/model/energyAutomation";
import { carryOver, type Edit } from "@/model/values";
import { Actions } from "@/store/action";
import {
  createOrUpdateJepxSem,
  updateAutomationEnergyEcoCute,
  updateAutomationEnergyEVCD,
  updateAutomationEnergyStorageBattery,
  updateJepxNotification,
} from "@/store/actions/automations";
import { refreshed } from "@/store/actions/failures";
import { fetchAutomations } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import type { AppThunk, RootState } from "@/store/rootState";

/** A record holds one energy automation, under the same key as in an entry of the list. */
export type EnergyRecord = Pick<AutomationEnergy, "jepx_sem" | "evcd" | "ecocute" | "storageBattery">;

const applianceOf = ({ evcd, ecocute, storageBattery }: EnergyRecord) =>
  (evcd ?? ecocute ?? storageBattery)?.appliance;

export const homeOf = ({ jepx_sem, evcd, ecocute, storageBattery }: EnergyRecord) =>
  (jepx_sem ?? evcd ?? ecocute ?? storageBattery)?.home;

/** A home has one automation for each energy appliance, and one for all its air conditioners. */
export const keyOf = (record: EnergyRecord): string => `${homeOf(record)} ${applianceOf(record)?.id}`;

export const selectEnergyAutomations = ({ account }: RootState) => account.rules.energy;

const post =
  ({ jepx_sem, evcd, ecocute, storageBattery }: EnergyRecord): AppThunk =>
  async (dispatch) => {
    if (jepx_sem) await dispatch(createOrUpdateJepxSem(jepx_sem, jepx_sem.home));
    if (evcd) await dispatch(updateAutomationEnergyEVCD(evcd));
    if (ecocute) await dispatch(updateAutomationEnergyEcoCute(ecocute));
    if (storageBattery) await dispatch(updateAutomationEnergyStorageBattery(storageBattery));
  };

const hold =
  (record: EnergyRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const { rules, geofenceAutomationsFromEachHome } = getState().account;
    const energy = rules.energy.map((entry) => (keyOf(entry) === keyOf(record) ? entry.with(record) : entry));
    dispatch(Actions.Automations({ automations: { ...rules, energy }, geofenceAutomationsFromEachHome }));
  };

/** The list shows the record as soon as the cloud has it, so that no failed refresh leaves the old one there. */
export const writeEnergyAutomation = ({ opened, edited, tried = opened }: Edit<EnergyRecord>) =>
  onNewest(fetchAutomations, (state) => async (dispatch) => {
    const newest = selectEnergyAutomations(state).find((entry) => keyOf(entry) === keyOf(edited));
    const record = newest
      ? carryOver(
          { opened: newest.with(opened), edited: newest.with(edited), tried: newest.with(tried) },
          newest,
        )
      : edited;
    await dispatch(post(record));
    dispatch(hold(record));
  });

export const refreshAfter =
  (record: EnergyRecord): AppThunk =>
  async (dispatch) => {
    // The price card of the Energy tab shows when this automation acts.
    if (record.jepx_sem) await dispatch(fetchTodaysHomeEnergy());
    await dispatch(fetchAutomations());
  };

export const saveEnergyAutomation =
  (edit: Edit<EnergyRecord>): AppThunk =>
  async (dispatch) => {
    await dispatch(writeEnergyAutomation(edit));
    await refreshed(dispatch(refreshAfter(edit.edited)), "failed to refresh the energy automations:");
  };

/** The store doesn't hold the price notifications. */
export function writeJepxNotification(edit: Edit<JepxNotification>, homeId: string) {
  let newest = edit.opened;
  const fetch = async () => {
    const stored = await client.GetJepxNotification(homeId);
    newest = stored.find(({ direction }) => direction === newest.direction) ?? newest;
  };
  return onNewest(
    () => fetch,
    () => updateJepxNotification(carryOver(edit, newest), homeId),
  );
}
