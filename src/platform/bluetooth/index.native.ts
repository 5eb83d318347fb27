import { BleManager, type Device, type Subscription } from "react-native-ble-plx";

import { intents } from "../intents";
import { phone } from "../phone";
import { emit, fromBase64, subscribe, toBase64, toServiceData, toShortUuid } from "./common";
import type { AdapterState, Bluetooth, Characteristic, Peripheral } from "./contract";

export type { AdapterState, Bluetooth, BluetoothEvent, Characteristic, Peripheral } from "./contract";

const STATES: Record<string, AdapterState> = {
  PoweredOn: "on",
  PoweredOff: "off",
  Unauthorized: "unauthorized",
  Unsupported: "unsupported",
  Resetting: "resetting",
};

const tellState = (state: string) => emit({ type: "state", state: STATES[state] ?? "unknown" });

let created: BleManager | undefined;
let scanTimer: ReturnType<typeof setTimeout> | undefined;
/** The map holds the subscriptions of each peripheral that is connected or being connected. */
const links = new Map<string, Subscription[]>();

/**
 * The manager is created on first use, because iOS asks for the Bluetooth permission as soon as one exists.
 */
function manager(): BleManager {
  if (!created) {
    created = new BleManager();
    created.onStateChange(tellState);
  }
  return created;
}

function toPeripheral(device: Device): Peripheral {
  const makerData = phone.os === "android" ? device.rawScanRecord : device.manufacturerData;
  return {
    id: device.id,
    name: device.localName ?? device.name ?? undefined,
    advertising: {
      serviceUUIDs: device.serviceUUIDs?.map(toShortUuid),
      serviceData: toServiceData(device.serviceData),
      manufacturerData: makerData ? fromBase64(makerData) : undefined,
    },
  };
}

function forget(id: string) {
  for (const subscription of links.get(id) ?? []) subscription.remove();
  links.delete(id);
}

async function stopScan() {
  if (scanTimer === undefined) return;
  clearTimeout(scanTimer);
  scanTimer = undefined;
  emit({ type: "scanStopped" });
  await manager().stopDeviceScan();
}

const endScan = () => void stopScan().catch(() => console.warn("The Bluetooth scan did not stop."));

async function connect(id: string) {
  const link: Subscription[] = [];
  links.set(id, link);
  try {
    await manager().connectToDevice(id);
  } catch (error) {
    if (links.get(id) === link) throw error;
  }
  // The connection was cancelled meanwhile, and "disconnected" has already been emitted.
  if (links.get(id) !== link) return;
  const onEnd = () => {
    forget(id);
    emit({ type: "disconnected", id });
  };
  link.push(manager().onDeviceDisconnected(id, onEnd));
  emit({ type: "connected", id });
}

async function retrieveServices(id: string): Promise<Characteristic[]> {
  await manager().discoverAllServicesAndCharacteristicsForDevice(id);
  const services = await manager().servicesForDevice(id);
  const found = await Promise.all(services.map(({ uuid }) => manager().characteristicsForDevice(id, uuid)));
  return found.flat().map((one) => {
    const can = { Read: one.isReadable, Write: one.isWritableWithResponse, Notify: one.isNotifiable };
    return {
      service: toShortUuid(one.serviceUUID),
      characteristic: one.uuid,
      properties: (["Read", "Write", "Notify"] as const).filter((name) => can[name]),
    };
  });
}

export const bluetooth: Bluetooth = {
  // Since Android 13 an application cannot switch Bluetooth on by itself. The system's own prompt works on
  // every version.
  async enable() {
    if ((await manager().state()) === "PoweredOn") return;
    await intents.sendIntent("android.bluetooth.adapter.action.REQUEST_ENABLE", {}, undefined, 0);
    if ((await manager().state()) === "PoweredOff") throw new Error("Bluetooth stays off");
  },
  start: async () => tellState(await manager().state()),
  checkState: () =>
    void manager()
      .state()
      .then(tellState, () => tellState("Unknown")),
  async scan(serviceUuids, seconds) {
    clearTimeout(scanTimer);
    scanTimer = setTimeout(endScan, seconds * 1000);
    const filter = serviceUuids.length > 0 ? serviceUuids : null;
    await manager().startDeviceScan(filter, { allowDuplicates: true }, (error, device) => {
      if (error) endScan();
      else if (device) emit({ type: "discovered", peripheral: toPeripheral(device) });
    });
  },
  stopScan,
  connect,
  async disconnect(id) {
    forget(id);
    // The library rejects when the connection has already ended by itself.
    await manager()
      .cancelDeviceConnection(id)
      .catch(() => {});
    emit({ type: "disconnected", id });
  },
  retrieveServices,
  async startNotification(id, { service, characteristic }) {
    const monitor = manager().monitorCharacteristicForDevice(id, service, characteristic, (_, changed) => {
      if (typeof changed?.value === "string") emit({ type: "value", id, bytes: fromBase64(changed.value) });
    });
    links.get(id)?.push(monitor);
  },
  async requestMtu(id, mtu) {
    await manager().requestMTUForDevice(id, mtu);
  },
  async write(id, { service, characteristic }, bytes) {
    await manager().writeCharacteristicWithResponseForDevice(id, service, characteristic, toBase64(bytes));
  },
  subscribe,
};
