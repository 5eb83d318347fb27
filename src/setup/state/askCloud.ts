import type { Device } from "@/model/device";
import type { Home } from "@/model/home";
import { fetchDashboard } from "@/store/actions/fetching";
import type { AppThunk } from "@/store/rootState";
import { findHomeDashboard } from "@/store/selectors";

export interface CloudAnswer {
  type: "asked";
  /** This hub has reached what the flow was waiting for. */
  device?: Device;
}

/**
 * The event that tells of a success is lost when nobody listens, so a flow asks the cloud when the application
 * comes back from the background, and once before it tells of a time-out.
 */
export const askCloud =
  (isDone: (device: Device, home: Home) => boolean): AppThunk<Promise<CloudAnswer>> =>
  async (dispatch) => {
    const answer = await dispatch(fetchDashboard()).catch(() => undefined);
    const devices = answer?.homes.flatMap(({ home, dashboard }) =>
      dashboard.devices.filter((device) => isDone(device, home)),
    );
    return { type: "asked", device: devices?.[0] };
  };

/** A hub tells its address, and over Bluetooth its serial number, too. Early firmware leaves them empty. */
export interface HubIdentity {
  serial?: string;
  mac?: string;
}

const digitsOf = (mac: string) => mac.replaceAll(/[^\da-f]/gi, "").toLowerCase();

const isHub = (device: Device, { serial, mac }: HubIdentity) =>
  Boolean(serial && device.serial_number === serial) ||
  Boolean(mac && digitsOf(device.mac_address) === digitsOf(mac));

/**
 * The cloud reports every new hub of the account, and somebody else may be setting one up, too. Where nothing can
 * be compared, the newest hub counts.
 */
export const mayBeHub = (device: Device, hub: HubIdentity = {}) =>
  isHub(device, hub) || !((hub.serial && device.serial_number) || (hub.mac && device.mac_address));

/** Asks whether the hub belongs to the home by now. One that did before counts only when it is online again. */
export const askForRegistration =
  ({ id }: Pick<Home, "id">, hub: HubIdentity): AppThunk<Promise<CloudAnswer>> =>
  (dispatch, getState) => {
    const { devices } = findHomeDashboard(getState().account.homes, id).dashboard;
    const wasListed = devices.some((device) => isHub(device, hub));
    return dispatch(
      askCloud((device, home) => home.id === id && isHub(device, hub) && (device.online || !wasListed)),
    );
  };
