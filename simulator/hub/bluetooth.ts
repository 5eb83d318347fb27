/*
 * Plays the Bluetooth side of a simulated hub: what a phone hears before it connects, and the
 * session afterwards. Frames that the phone writes go into a BlufiEnd, which hands back whole
 * messages; these are sorted by kind, act on the hub, and are answered, if at all, through the
 * same BlufiEnd. A firmware update runs as timed steps of the house, so it can outlast the
 * connection. The ending chosen in setupEnds decides where a set-up goes wrong.
 */
import { decode, encode } from "@msgpack/msgpack";

import { BlufiEnd, Kind } from "./blufi/BlufiEnd";
import { type Hub, NETWORKS, REFUSED_PASSWORD } from "./hub";
import { scanSmartMeter } from "./smartMeter";

export const CHARACTERISTICS = [
  { service: "1800", characteristic: "2a00", properties: ["Read"] },
  { service: "ffff", characteristic: "ff01", properties: ["Write"] },
  { service: "ffff", characteristic: "ff02", properties: ["Read", "Notify"] },
];

const MATTER_VENDOR = 0xfff1;
const Network = { disconnected: 0, connected: 3 };
const Update = { inactive: 0, failed: 1, start: 2, validate: 3, download: 4, finalize: 5, done: 6 };
const CodeError = { noWifi: 1, invalid: 2, noMemory: 6, hasToken: 7 };
const UPDATE_STEP = 350;

/**
 * The length byte counts the type byte too, so the single byte 06 under type 01 becomes 02 01 06.
 * The length has one byte, which limits the data to 254 bytes.
 */
const structure = (type: number, data: Buffer) => Buffer.concat([Buffer.from([data.length + 1, type]), data]);

/** Bytes are written in Base64. */
export function advertisementOf(hub: Hub) {
  const { advertises, matterProduct } = hub.traits;
  const name = `${advertises}${hub.suffix}`;
  // A hub that is set up has its token, and wants to see the phone's.
  const makerData = Buffer.from([
    ...Buffer.from(hub.device.serial_number.slice(0, 8)),
    hub.hasToken ? 0b11 : 0,
  ]);
  const record = [
    structure(0x01, Buffer.from([6])),
    structure(0xff, makerData),
    structure(0x09, Buffer.from(name)),
  ];
  const serviceData: Record<string, string> = {};
  if (matterProduct && hub.isAtHand && !hub.hasToken) {
    // Three little-endian numbers stand at offsets 1, 3 and 5, while bytes 0 and 7 stay zero.
    // Product 0x8001 gives 00 f3 0a f1 ff 01 80 00.
    const matter = Buffer.alloc(8);
    for (const [index, value] of [0x0af3, MATTER_VENDOR, matterProduct].entries())
      matter.writeUInt16LE(value, 1 + 2 * index);
    serviceData.fff6 = matter.toString("base64");
  }
  return {
    id: hub.device.mac_address.toUpperCase(),
    name,
    services: ["ffff"],
    serviceData,
    makerData: makerData.toString("base64"),
    record: Buffer.concat(record).toString("base64"),
    heardAfter: hub.isAtHand || hub.hasToken ? 0 : 1500,
  };
}

interface Phone {
  notify: (frame: Buffer) => void;
  /** This is called when the hub has ended the connection. */
  dropped: () => void;
}

/** Plays a hub while a phone is connected to it. */
export class BluetoothLink {
  readonly #hub: Hub;
  readonly #phone: Phone;
  readonly #blufi: BlufiEnd;
  isNotifying = false;
  #isOpen = true;
  #isAuthenticated = false;
  #password = "";
  #update = { status: Update.inactive, error: 0, progress: 0 };

  constructor(hub: Hub, phone: Phone) {
    this.#hub = hub;
    this.#phone = phone;
    this.#blufi = new BlufiEnd({
      fragments: hub.fragments,
      // Update steps keep running after the connection has closed and still send their status, so
      // frames must be discarded here. A discarded frame has nevertheless used up its sequence
      // number in BlufiEnd.
      notify: (frame) => this.#isOpen && this.isNotifying && phone.notify(frame),
      onMessage: (kind, content) => this.#take(kind, content),
    });
  }

  write(frame: Buffer) {
    this.#blufi.receive(frame);
  }

  close() {
    this.#isOpen = false;
  }

  drop() {
    if (this.#isOpen) this.#phone.dropped();
    this.close();
  }

  /**
   * Other kinds are ignored, the ssid among them, so a join doesn't depend on which network the
   * phone has named.
   */
  #take(kind: number, content: Buffer) {
    if (kind === Kind.getWifiList) this.#listNetworks();
    else if (kind === Kind.password) this.#password = content.toString();
    else if (kind === Kind.connect) this.#join();
    else if (kind === Kind.custom) this.#obey(decode(content) as { cmd: string; payload: never });
  }

  #listNetworks() {
    const heard = this.#hub.hearsNetworks ? NETWORKS : [];
    // The signal strength takes the place of the type byte, in two's complement: -48 becomes 208.
    // Lengths count UTF-8 bytes, so the é in a name counts twice.
    const entries = heard.map(({ ssid, rssi }) => structure(rssi & 0xff, Buffer.from(ssid)));
    this.#blufi.send(Kind.wifiList, Buffer.concat(entries));
  }

  #join() {
    const hub = this.#hub;
    if (hub.house.setupEnds === "outOfRange") return this.drop();
    // A hub leaves its network and joins the next one sooner than a phone can ask.
    hub.isOnWifi = this.#password !== REFUSED_PASSWORD;
  }

  /** Only "status" and "device_code" are answered. */
  #obey({ cmd, payload }: { cmd: string; payload: never }) {
    if (cmd === "auth") this.#isAuthenticated = Boolean(payload);
    else if (cmd === "status") this.#tellStatus();
    else if (cmd === "device_code") this.#takeCode(payload);
    else if (cmd === "fota") this.#install(payload);
    else if (cmd === "scan_smartmeter" && this.#isAuthenticated) scanSmartMeter(this.#hub, payload);
  }

  #reply(reply: object) {
    this.#blufi.send(Kind.custom, Buffer.from(encode(reply)));
  }

  #tellStatus() {
    const { isOnWifi, running, traits, version, model, device, address } = this.#hub;
    const result = {
      network: isOnWifi ? Network.connected : Network.disconnected,
      fota: this.#update,
      running,
      version: `${running === "factory" ? "Factory" : traits.advertises}/${version}`,
      model,
      sn: device.serial_number,
      address,
    };
    this.#reply({ cmd: "status", result });
  }

  /**
   * Undefined means that the code was accepted. The order counts: a hub with a token refuses
   * before register can run again, and the chosen endings come before the Wi-Fi check.
   */
  #refusalOf(code: string): number | undefined {
    const hub = this.#hub;
    if (hub.hasToken) return CodeError.hasToken;
    if (hub.house.setupEnds === "codeRefused") return CodeError.noMemory;
    if (hub.house.setupEnds === "codeNeedsTwoTries") {
      // The next attempt then skips this branch and meets the ordinary checks.
      hub.house.setupEnds = "registered";
      return CodeError.noWifi;
    }
    if (!hub.isOnWifi) return CodeError.noWifi;
    return hub.register(code) ? undefined : CodeError.invalid;
  }

  #takeCode(code: string) {
    const error = this.#refusalOf(code);
    this.#reply(error ? { cmd: "device_code", error } : { cmd: "device_code", result: "ok" });
  }

  #install({ path }: { path: string }) {
    const { house } = this.#hub;
    const report = (status: number, progress: number, error = 0) => {
      return () => {
        this.#update = { status, error, progress };
        this.#tellStatus();
      };
    };
    const downloads = [20, 45, 70, 100].map((progress) => report(Update.download, progress));
    const finish = () => {
      // The image switches before the report, so the final status already names the new image and
      // version. A path ending in -1.16.0.bin yields 1.16.0; without such an ending the version
      // stays as it was.
      this.#switchImage(/-([\d.]+)\.bin$/.exec(path)?.[1]);
      report(Update.done, 100)();
    };
    const steps =
      house.setupEnds === "updateFails"
        ? [
            report(Update.start, 0),
            report(Update.download, 20),
            report(Update.failed, 20, 3),
            report(Update.inactive, 0),
          ]
        : [
            report(Update.start, 0),
            report(Update.validate, 0),
            ...downloads,
            report(Update.finalize, 100),
            finish,
            () => this.drop(),
          ];
    // The first step comes after 350 ms. A successful update has nine steps and drops the link
    // after 3150 ms; a failing one ends after 1400 ms.
    for (const [index, step] of steps.entries()) house.later(UPDATE_STEP * (index + 1), step);
  }

  #switchImage(version: string | undefined) {
    const hub = this.#hub;
    // The ending is read when this step runs, whereas the failing course was chosen when the
    // update began. A hub that never returns still switches its image, but inRange no longer lists
    // it.
    if (hub.house.setupEnds === "neverReturns") hub.isInRange = false;
    if (hub.house.setupEnds === "updateChangesNothing") return;
    hub.running = hub.running === "ota_0" ? "ota_1" : "ota_0";
    hub.version = version ?? hub.version;
  }
}
