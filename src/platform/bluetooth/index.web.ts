import { askAir, onAir } from "../air";
import { phone } from "../phone";
import { given, onSet, record } from "../recorder";
import { emit, fromBase64, subscribe, toBase64, toServiceData, toShortUuid } from "./common";
import type { AdapterState, Bluetooth, Characteristic } from "./contract";

export type { AdapterState, Bluetooth, BluetoothEvent, Characteristic, Peripheral } from "./contract";

/** Bytes travel as Base64. */
interface Advertisement {
  id: string;
  name: string;
  services: string[];
  serviceData: Record<string, string>;
  makerData: string;
  record: string;
  /** A hub that stands further away is first heard this many milliseconds into a scan. */
  heardAfter: number;
}

type Heard = { type: "value"; id: string; bytes: string } | { type: "disconnected"; id: string };

const LISTENS_EVERY = 300;

const links = new Set<string>();
let scan: { timers: ReturnType<typeof setTimeout>[] } | undefined;

const state = () => (given("bluetooth") ?? "on") as AdapterState;
const checkState = () => queueMicrotask(() => emit({ type: "state", state: state() }));

function discover({ id, name, services, serviceData, makerData, record: whole }: Advertisement) {
  const manufacturerData = fromBase64(phone.os === "android" ? whole : makerData);
  const advertising = { serviceUUIDs: services, serviceData: toServiceData(serviceData), manufacturerData };
  emit({ type: "discovered", peripheral: { id, name, advertising } });
}

async function stopScan() {
  if (!scan) return;
  scan.timers.forEach(clearTimeout);
  scan = undefined;
  emit({ type: "scanStopped" });
}

async function startScan(serviceUuids: string[], seconds: number) {
  record("bluetooth", "scan", { serviceUuids, seconds });
  scan?.timers.forEach(clearTimeout);
  const own: typeof scan = (scan = { timers: [] });
  const listen = async (elapsed: number) => {
    const services = serviceUuids.map(toShortUuid);
    const heard = await askAir<Advertisement[]>("listen", { services }).catch(() => []);
    if (scan === own) heard.filter(({ heardAfter }) => heardAfter <= elapsed).forEach(discover);
  };
  for (let elapsed = 0; elapsed < seconds * 1000; elapsed += LISTENS_EVERY)
    own.timers.push(setTimeout(() => void listen(elapsed), elapsed));
  // The scan ends only after a last answer, since a test may run the page's clock ahead of the simulator.
  const end = () => void listen(seconds * 1000).then(() => (scan === own ? stopScan() : undefined));
  own.timers.push(setTimeout(end, seconds * 1000));
}

async function disconnect(id: string) {
  record("bluetooth", "disconnect", id);
  links.delete(id);
  await askAir("disconnect", { id });
  emit({ type: "disconnected", id });
}

onAir<Heard>((heard) => {
  if (!links.has(heard.id)) return;
  if (heard.type === "value") return emit({ ...heard, bytes: fromBase64(heard.bytes) });
  links.delete(heard.id);
  emit(heard);
});

onSet("bluetooth", () => {
  emit({ type: "state", state: state() });
  if (state() !== "on") for (const id of links) disconnect(id).catch(() => {});
});

export const bluetooth: Bluetooth = {
  async enable() {
    record("bluetooth", "enable");
    if (state() !== "on") throw new Error("Bluetooth stays off");
  },
  start: async () => checkState(),
  checkState,
  scan: startScan,
  stopScan,
  async connect(id) {
    record("bluetooth", "connect", id);
    if (state() !== "on") throw new Error("Bluetooth is off");
    links.add(id);
    await askAir("connect", { id });
    if (links.has(id)) emit({ type: "connected", id });
  },
  disconnect,
  retrieveServices: (id) => askAir<Characteristic[]>("characteristics", { id }),
  startNotification: (id, { characteristic }) => askAir("notify", { id, characteristic }),
  requestMtu: async (id, mtu) => record("bluetooth", "requestMtu", { id, mtu }),
  write: (id, { characteristic }, bytes) => askAir("write", { id, characteristic, bytes: toBase64(bytes) }),
  subscribe,
};
