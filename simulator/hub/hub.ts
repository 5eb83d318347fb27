import type { EventStream } from "../stream/stream";
import type { Device } from "../world/records";
import type { Home, World } from "../world/world";
import type { Fragments } from "./blufi/BlufiEnd";
import { type Model, modelOf, MODELS } from "./models";

export const SETUP_ENDINGS = [
  "registered",
  "outOfRange",
  "updateFails",
  "updateChangesNothing",
  "neverReturns",
  "codeNeedsTwoTries",
  "codeRefused",
  "cloudSilent",
  "unheard",
] as const;

export const METER_ENDINGS = [
  "found",
  "timeout",
  "notFound",
  "unauthorized",
  "silent",
  "stalls",
  "unsupported",
] as const;

/** A hub learns of its surroundings through this, and of the endings that the panel has chosen. */
export interface House {
  readonly world: World;
  readonly stream: EventStream;
  setupEnds: (typeof SETUP_ENDINGS)[number];
  smartMeterScan: (typeof METER_ENDINGS)[number];
  /** Runs the step unless another household is put in place before. */
  later(delay: number, step: () => void): void;
}

export const NETWORKS = [
  { ssid: "Sato-Home", rssi: -48 },
  { ssid: "Sato-Guest", rssi: -55 },
  { ssid: "Balcony Café", rssi: -71 },
  { ssid: "ap-2f41", rssi: -83 },
];

/** A hub refuses only this Wi-Fi password, so that a failed set-up can be tried out. */
export const REFUSED_PASSWORD = "wrong-password";

let timelineId = 0;

export class Hub {
  readonly model: Model;
  readonly traits: (typeof MODELS)[Model];
  hasToken = false;
  isOnWifi = false;
  /** A hub far from every router has no networks to list. */
  hearsNetworks = true;
  /** This names the firmware image that is running. */
  running: "factory" | "ota_0" | "ota_1" = "ota_0";
  fragments: Fragments = "field";
  /** A hub at hand was just switched on next to the phone. Other new ones are heard later, and not over Matter. */
  isAtHand = false;
  isInRange = true;

  constructor(
    readonly house: House,
    readonly device: Device,
  ) {
    this.model = modelOf(device);
    this.traits = MODELS[this.model];
  }

  get address(): Buffer {
    return Buffer.from(this.device.mac_address.replaceAll(":", ""), "hex");
  }

  /** The hub's Bluetooth name and the name of its access point end with this. */
  get suffix(): string {
    return this.address.subarray(3).toString("hex").toUpperCase();
  }

  get version(): string {
    return this.device.firmware_version.split("/")[1] ?? "";
  }

  set version(number: string) {
    this.device.firmware_version = `${this.device.firmware_version.split("/")[0]}/${number}`;
  }

  /** Trades the device code for a token at the cloud. It returns false when the cloud doesn't know the code. */
  register(deviceCode: string): boolean {
    const { world, setupEnds } = this.house;
    const home = world.deviceCodes.get(deviceCode);
    if (!home) return false;
    if (setupEnds === "cloudSilent") return true;
    this.hasToken = true;
    this.device.online = true;
    if (!world.homes.some(({ devices }) => devices.includes(this.device))) this.#moveInto(home);
    if (setupEnds === "unheard") return true;
    // The cloud tells this once, to whoever listens.
    this.house.later(300, () =>
      this.house.stream.send({ type: "sys.newdevice", id: (timelineId += 1), device: this.device }),
    );
    return true;
  }

  #moveInto(home: Home) {
    const { device } = this;
    const now = new Date().toISOString();
    Object.assign(device, { created_at: now, updated_at: now });
    for (const reading of Object.values(device.newest_events ?? {}))
      Object.assign(reading ?? {}, { created_at: now });
    home.devices.push(device);
    home.widgets.push({ type: "ovra", payload: { device } });
  }
}
