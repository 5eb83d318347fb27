import { client } from "@/api/client";
import { describeError, logFailure, MyError } from "@/api/errors";
import { i18n } from "@/i18n";
import type { Automation } from "@/model/automation";
import type {
  AutomationEnergyEcoCute,
  AutomationEnergyEVCD,
  AutomationJepxSem,
  AutomationStorageBattery,
  JepxNotification,
} from "@/model/energyAutomation";
import type { Home } from "@/model/home";

import type { AppThunk } from "../rootState";
import { checkHomeGeofenceAvailable, filterAutomationsByUser } from "../selectors";
import { asFormStep, refreshed, unlessGone } from "./failures";
import { fetchAutomations } from "./fetching";

type Transition = "ENTER" | "EXIT";

/** Returns the geofence of an automation with a solo location trigger, and undefined for any other. */
export function soloGeofence({ triggers: [first] }: Automation) {
  if (first?.type !== "location_enter" && first?.type !== "location_exit") return undefined;
  const transition: Transition = first.type === "location_enter" ? "ENTER" : "EXIT";
  return { identifier: first.trigger.identifier, transition };
}

/** The geofence is registered first, so the automation is not saved if the phone cannot watch the place. */
export const createAutomation =
  (automation: Automation): AppThunk<ReturnType<typeof client.CreateAutomation>> =>
  async (_dispatch, getState, services) => {
    const { home, user } = getState().account;
    const created = automation.with({ home: home?.id });
    await asFormStep(services.updateGeofence(created, user));
    return asFormStep(client.CreateAutomation(created));
  };

/** The cloud keeps the heatstroke alert with the home, not among the automations. */
function updateHeatstrokeAlert(automation: Automation, home: Pick<Home, "id">): Promise<unknown> {
  const devices = automation.triggers.flatMap((trigger) =>
    trigger.type === "heatstroke_alert"
      ? trigger.trigger.devices.map(({ device, is_active }) => ({ id: device.id, is_active }))
      : [],
  );
  const type = automation.filters?.[0]?.type;
  const isActive = automation.isActive === true;
  return client.UpdateHeatstrokeAlert(home.id, isActive, devices, type ? [{ type }] : undefined);
}

export const updateAutomation =
  (automation: Automation, home?: Pick<Home, "id">): AppThunk<Promise<unknown>> =>
  async (_dispatch, getState, services) => {
    await asFormStep(services.updateGeofence(automation, getState().account.user));
    console.log("update automation");
    if (!automation.triggers.some(({ type }) => type === "heatstroke_alert"))
      return asFormStep(client.UpdateAutomation(automation));
    const alertedHome = home ?? getState().account.home;
    if (!alertedHome) throw new MyError(i18n.t("The home can't be found. Please try again."));
    return asFormStep(updateHeatstrokeAlert(automation, alertedHome));
  };

export const deleteAutomation =
  (id: string): AppThunk<Promise<unknown>> =>
  async (_dispatch, getState, services) => {
    const answer = await asFormStep(unlessGone(client.DeleteAutomation(id)));
    // The automation may belong to another home than the current one.
    const located = getState().account.geofenceAutomationsFromEachHome;
    const deleted = located.find((automation) => automation.id === id);
    const geofence = deleted && soloGeofence(deleted);
    if (geofence) await refreshed(services.removeGeofence(geofence.identifier), "failed to remove geofence:");
    return answer;
  };

export const deleteAutomationRecommendation =
  (id: string): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    const answer = await asFormStep(client.DeleteAutomationRecommendation(id));
    await refreshed(dispatch(fetchAutomations()), "Failed to fetch automations:");
    return answer;
  };

export const updateAutomationOrder =
  (automations: Automation[]): AppThunk =>
  async (dispatch, getState) => {
    const orders = automations.map(({ id }) => id).join(",");
    try {
      await client.UpdateAutomationOrder(orders, getState().account.home?.id ?? "");
    } catch (failure) {
      console.log("Failed to update automations order:", describeError(failure));
      throw failure;
    }
    await refreshed(dispatch(fetchAutomations()), "Failed to fetch automations:");
  };

export const createOrUpdateJepxSem =
  (automation: AutomationJepxSem, homeId?: string): AppThunk<Promise<unknown>> =>
  (_dispatch, getState) => {
    const home = homeId || getState().account.home?.id || "";
    return asFormStep(client.CreateOrUpdateJepxSem(home, automation));
  };

export const updateJepxNotification =
  (setting: JepxNotification, homeId: string): AppThunk<Promise<JepxNotification>> =>
  () =>
    asFormStep(client.UpdateJepxNotification(homeId, setting));

export const toggleAutomationEnergyEcoCutePlan =
  ({ appliance, plan }: AutomationEnergyEcoCute): AppThunk<Promise<unknown>> =>
  () =>
    asFormStep(client.UpdateAutomationEnergyEcoCutePlan(appliance.id, !plan.fullShift));

export const updateAutomationEnergyEcoCute =
  (automation: AutomationEnergyEcoCute): AppThunk<Promise<unknown>> =>
  () =>
    asFormStep(client.UpdateAutomationEnergyEcoCute(automation));

export const updateAutomationEnergyEVCD =
  (automation: AutomationEnergyEVCD): AppThunk<Promise<unknown>> =>
  () => {
    console.log("Update energy automation");
    return asFormStep(client.UpdateAutomationEnergyEVCD(automation));
  };

export const updateAutomationEnergyStorageBattery =
  ({ appliance, isActive, reservedChargingRate }: AutomationStorageBattery): AppThunk<Promise<unknown>> =>
  () =>
    asFormStep(
      client.UpdateAutomationEnergyStorageBattery(appliance.id, {
        is_active: isActive === true,
        // The cloud sends this rate with every battery.
        reserved_charging_rate: reservedChargingRate as number,
      }),
    );

/**
 * Tells the cloud that the user has come home or left, unless the geofence is out of date or not shared. A late arrival
 * starts no automation: who opens the application in bed doesn't want the lights to go on.
 */
export const homeLocationAutomationInvokeAction =
  (homeId: string, transition: string, isLate = false): AppThunk =>
  async (_dispatch, getState) => {
    console.log("run home geofence event");
    const { homes, user } = getState().account;
    const home = homes.find((entry) => entry.home.id === homeId)?.home;
    if (!checkHomeGeofenceAvailable(home, user)) return;
    if (transition === "EXIT") await asFormStep(client.InvokeHomeLocationExit(homeId));
    if (transition === "ENTER")
      await asFormStep(
        isLate ? client.UpdateLocationState(homeId, "at_home") : client.InvokeHomeLocationEnter(homeId),
      );
  };

export const soloLocationAutomationInvokeAction =
  (identifier: string, transition: string): AppThunk =>
  async (_dispatch, getState) => {
    console.log("run solo geofence event");
    const { geofenceAutomationsFromEachHome: located, user } = getState().account;
    const automation = filterAutomationsByUser(located, user).find((candidate) => {
      const geofence = soloGeofence(candidate);
      return geofence?.identifier === identifier && geofence.transition === transition;
    });
    // An automation that was just switched off keeps its geofence until a refresh succeeds, but it must not
    // run.
    if (automation && automation.isActive !== false)
      await asFormStep(client.InvokeAutomationActions(automation));
  };

/** A geofence that cannot be removed holds up neither the others nor the logout. */
export const removeAllGeofences = (): AppThunk => async (_dispatch, _getState, services) => {
  const failed = logFailure("failed to removeAllGeofences");
  try {
    for (const { identifier } of await services.getGeofences())
      await services.removeGeofence(identifier).catch(failed);
  } catch (failure) {
    failed(failure);
  }
};
