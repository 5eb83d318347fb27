/*
 * Holds the thunks that change the user's homes, hubs, appliances and account in the cloud and
 * then bring the store in line. The usual path is to await the client's request first, and then
 * either to store its answer or to fetch anew. A failed request rejects the thunk before the store
 * is touched, whereas a failed refresh is merely logged, because the change itself has been made.
 * Failures meant for a form pass through asFormStep, and others reach the caller as they were
 * thrown.
 */
import { client, type Profile } from "@/api/client";
import { describeError, InvalidEmailError } from "@/api/errors";
import { whichApplianceOrApplianceGroup } from "@/model/appliance";
import type { Device } from "@/model/device";
import type { ControlItem, Home, User, Widget } from "@/model/home";

import { Actions } from "../action";
import type { AppThunk } from "../rootState";
import { asFormStep, refreshed, unlessGone } from "./failures";
import { fetchDashboard, fetchDashboardWithAutomations, fetchSettings, initEnergy } from "./fetching";

/** A reference can point to an appliance or to an appliance group. */
type ApplianceRef = { id: string; type: string };

const updateDevice = (device: Device) => Actions.Device({ device });

export const updateDevices = (homeId: string, devices: Device[]) => Actions.Devices({ homeId, devices });

/** Logs a failed change and rethrows the failure unchanged. */
async function logged<Result>(change: Promise<Result>, complaint: string): Promise<Result> {
  try {
    // Without `await` the promise would leave the function before it settles, and the catch below
    // would never see its rejection.
    return await change;
  } catch (failure) {
    console.log(complaint, describeError(failure));
    throw failure;
  }
}

export const deleteAppliance =
  (appliance: ApplianceRef): AppThunk =>
  async (dispatch) => {
    // Appliances and groups have separate requests, and the reference's type decides between them.
    const isGroup = whichApplianceOrApplianceGroup(appliance) === "appliance_group";
    const deletion = isGroup
      ? client.DeleteApplianceGroup(appliance.id)
      : client.DeleteAppliance(appliance.id);
    // unlessGone sits inside, so a 404 counts as success and the refresh below still runs, which
    // removes the stale entry from the store. Any other failure ends the thunk here.
    await asFormStep(unlessGone(deletion), "delete appliance failed:");
    await refreshed(
      dispatch(fetchDashboardWithAutomations()),
      "failed to update dashboard or fetch automations:",
    );
  };

export const updateAppliance =
  (appliance: ApplianceRef, nickname: string, image: string): AppThunk =>
  async (dispatch) => {
    const isGroup = whichApplianceOrApplianceGroup(appliance) === "appliance_group";
    // The chosen method is called apart from `client`, so neither of the two may depend on `this`.
    const update = isGroup ? client.UpdateApplianceGroup : client.UpdateAppliance;
    await asFormStep(update(appliance.id, nickname, image), "failed to update appliance:");
    await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
  };

export const deleteDevice =
  (device: Device): AppThunk =>
  async (dispatch) => {
    // Without a complaint asFormStep logs nothing, and the form error is the sole trace of a
    // failure.
    await asFormStep(unlessGone(client.DeleteDevice(device)));
    await refreshed(dispatch(fetchDashboardWithAutomations()), "failed to fetch dashboard:");
  };

export const deleteSignal =
  (signalId: string): AppThunk =>
  async (dispatch) => {
    await asFormStep(unlessGone(client.DeleteSignal(signalId)), "failed to delete signal:");
    await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
  };

export const updateSignal =
  (signalId: string, name: string, image: string): AppThunk =>
  async (dispatch) => {
    await asFormStep(client.UpdateSignal(signalId, name, image), "failed to update signal:");
    await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
  };

/**
 * Joins the ids in list order, which is the new order itself: ids "a" and "b" give "a,b".
 */
const idsOf = (records: { id: string }[]): string => records.map(({ id }) => id).join(",");

export const updateSignalOrder =
  (applianceId: string, signals: { id: string }[]): AppThunk =>
  async (dispatch) => {
    // `logged` rethrows the original failure, so callers of the order actions don't get a form
    // error as those of updateSignal do.
    await logged(client.UpdateSignalOrder(applianceId, idsOf(signals)), "failed to update signal order:");
    await refreshed(dispatch(fetchDashboard()), "failed to update dashboard:");
  };

export const updateControlOrder =
  (items: ControlItem[]): AppThunk =>
  async (dispatch, getState) => {
    // An appliance "A" followed by a scene "S" gives "appliance:A,scene:S". The type has to go
    // along, since the list mixes several kinds.
    const orders = items.map(({ type, payload }) => `${type}:${payload.id}`).join(",");
    // Read before the request starts, so a switch of homes while it runs doesn't change where the
    // order goes.
    const home = getState().account.home?.id ?? "";
    await logged(client.UpdateControlOrder(orders, home), "failed to update control order:");
    await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
  };

export const updateWidgetOrder =
  (widgets: Widget[]): AppThunk =>
  async (dispatch, getState) => {
    // An "ovra" widget is told apart by its device, the others by type alone:
    // "ovra:D,save_ac_energy".
    const orders = widgets
      .map((widget) => (widget.type === "ovra" ? `ovra:${widget.payload.device.id}` : widget.type))
      .join(",");
    const home = getState().account.home?.id ?? "";
    await logged(client.UpdateWidgetOrder(orders, home), "failed to update widget order:");
    await refreshed(dispatch(fetchDashboard()), "failed to fetch dashboard:");
  };

/** The cloud answers with the whole hub as it now stands. */
const storeDevice =
  (change: () => Promise<Device>): AppThunk<Promise<Device>> =>
  async (dispatch) => {
    const device = await asFormStep(change());
    // Storing the answer replaces a refresh. After a failure this is not reached, and the store
    // keeps the old hub.
    dispatch(updateDevice(device));
    return device;
  };

/**
 * The request is passed as a function so that it starts when the thunk is dispatched, not when the
 * action is created.
 */
export const updateDeviceName = (device: Device, name: string) =>
  storeDevice(() => client.UpdateDeviceName(device, name));

export const updateDeviceTemperatureOffset = (device: Device, offset: number) =>
  storeDevice(() => client.UpdateDeviceTemperatureOffset(device, offset));

export const updateDeviceHumidityOffset = (device: Device, offset: number) =>
  storeDevice(() => client.UpdateDeviceHumidityOffset(device, offset));

/**
 * Reads without storing: the caller gets the hubs, or the client's failure as it is. The home need
 * not be the current one.
 */
export const getDevices =
  (home: Pick<Home, "id">): AppThunk<Promise<Device[]>> =>
  () =>
    client.GetHomeDevices(home.id);

export const updateProfile =
  (profile: Profile): AppThunk<Promise<Partial<User>>> =>
  async (dispatch) => {
    const user = await asFormStep(client.UpdateProfile(profile));
    // The store gets just these four fields, taken from the answer and not from what was sent,
    // while the caller gets the whole answer.
    const { nickname, temp_unit, distance_unit, country } = user;
    const stored = { nickname, temp_unit, distance_unit, country };
    dispatch(Actions.UpdateProfile({ ...stored }));
    return user;
  };

async function requestEmailChange(email: string): Promise<void> {
  const { is_valid, address } = await client.ValidateEmail(email);
  // Throwing here keeps UpdateEmail from being called. The error carries the address as the
  // validation returned it, which may differ from the one typed.
  if (!is_valid) throw new InvalidEmailError(address);
  await client.UpdateEmail(email);
}

/** The change is complete when the user opens the link in the mail. */
export const updateEmail =
  (email: string): AppThunk<Promise<string>> =>
  async (dispatch) => {
    await asFormStep(requestEmailChange(email));
    // Reached only after validation and request have both succeeded, so a refused address leaves
    // no pending change in the store.
    dispatch(Actions.UpdateEmailRequest({ email }));
    return email;
  };

export const updateHomeTown =
  (home: Pick<Home, "id">, town: { id: string | number }, force: boolean): AppThunk<Promise<Home>> =>
  async (dispatch) => {
    const updated = await client.UpdateHomeTown(home.id, town.id);
    // Stored before the energy data is fetched, so the new town stays in the store even if that
    // fetch fails.
    dispatch(Actions.UpdateHome({ home: updated }));
    await refreshed(
      dispatch(initEnergy({ force, needTodayHomeEnergy: true })),
      "failed to fetch the energy data:",
    );
    return updated;
  };

const linkHomes =
  (name: string, post: () => Promise<unknown>): AppThunk =>
  async (dispatch) => {
    try {
      // Calling `post` inside the try means that an error thrown before it returns a promise is
      // logged as well. The refresh stays outside, so its failure can't be taken for a failed
      // link.
      await post();
    } catch (failure) {
      console.error(`${name}:`, describeError(failure));
      throw failure;
    }
    await refreshed(dispatch(fetchSettings()), "failed to fetch the settings:");
  };

export const updateAlexaHomes = (homeIds: string[]) =>
  linkHomes("updateAlexaHomes", () => client.PostAlexaHomes(homeIds));

export const updateGoogleHomes = (homeIds: string[]) =>
  linkHomes("updateGoogleHomes", () => client.PostGoogleHomes(homeIds));
