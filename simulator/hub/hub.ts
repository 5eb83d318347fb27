import type { JsonObject } from "@/model/json";

import { Refusal } from "../server/http";
import type { EventStream } from "../stream/stream";
import type { Device } from "../world/records";
import { devices } from "../world/samples";
import { type Home, newId, type World } from "../world/world";

/** The steps of a hub that joins the home network, as its web server reports them. */
const State = { Idle: 1, WaitForPost: 4, Processing: 5, Joining: 6, Connecting: 7, Finished: 8 } as const;

const WRONG_PASSWORD = 202;
const UNKNOWN_DEVICE_CODE = 252;

const STEP = 700;

const ACCESS_POINTS = [
  { ssid: "Sato-Home", rssi: -48 },
  { ssid: "Sato-Home-5G", rssi: -55 },
  { ssid: "Balcony Café", rssi: -71 },
  { ssid: "ap-2f41", rssi: -83 },
];

/** Joins every network but with this password, so that a failed set-up can be tried. */
export const REFUSED_PASSWORD = "wrong-password";

const MAC = "10:52:1c:0d:5a:e1";

/** A new hub on its own access point, as the set-up finds it. */
export class Hub {
  readonly #house: { world: World; stream: EventStream };
  #state: number = State.WaitForPost;
  #reason = 0;
  #deviceCode = "";
  #deviceToken = "";
  #timers = new Set<NodeJS.Timeout>();
  #newDevices = 0;

  constructor(house: { world: World; stream: EventStream }) {
    this.#house = house;
  }

  answer(asked: string, form: URLSearchParams): JsonObject {
    if (asked === "GET /status") return this.#status();
    if (asked === "POST /scan") return { aps: ACCESS_POINTS };
    if (asked === "POST /keys") return this.#join(form);
    throw new Refusal(404, 404_000, `The hub has no ${asked}`);
  }

  reset() {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#timers.clear();
    this.#state = State.WaitForPost;
    this.#reason = 0;
    this.#deviceCode = "";
    this.#deviceToken = "";
  }

  #status() {
    return {
      state: this.#state,
      reason: this.#reason,
      device_code: this.#deviceCode ? 1 : 0,
      device_token: this.#deviceToken ? 1 : 0,
      mac: MAC,
    };
  }

  #join(form: URLSearchParams): JsonObject {
    this.reset();
    this.#deviceCode = form.get("device_code") ?? "";
    const home = this.#house.world.deviceCodes.get(this.#deviceCode);
    this.#go(State.Processing, 0);
    this.#go(State.Joining, STEP);
    if (form.get("password") === REFUSED_PASSWORD) {
      this.#fail(WRONG_PASSWORD, 3 * STEP);
    } else {
      this.#go(State.Connecting, 3 * STEP);
      if (home) this.#later(() => this.#finish(home), 5 * STEP);
      else this.#fail(UNKNOWN_DEVICE_CODE, 5 * STEP);
    }
    return {};
  }

  #go(state: number, delay: number) {
    this.#later(() => (this.#state = state), delay);
  }

  #fail(reason: number, delay: number) {
    this.#later(() => {
      this.#reason = reason;
      this.#state = State.Idle;
    }, delay);
  }

  #finish(home: Home) {
    this.#deviceToken = newId();
    this.#state = State.Finished;
    this.#newDevices += 1;
    const device = addHub(home, devices["Ovra-mini2"]);
    this.#house.stream.send({ type: "sys.newdevice", id: this.#newDevices, device });
  }

  #later(step: () => void, delay: number) {
    const timer = setTimeout(() => {
      this.#timers.delete(timer);
      step();
    }, delay);
    this.#timers.add(timer);
  }
}

/** Puts a hub fresh from its box into a home. */
export function addHub(home: Home, like: Device): Device {
  const now = new Date().toISOString();
  const ending = String(Math.floor(Math.random() * 1e4)).padStart(4, "0");
  const device: Device = {
    ...structuredClone(like),
    id: `hub-${newId()}`,
    name: "Ovra mini",
    serial_number: `${like.serial_number.slice(0, -4)}${ending}`,
    mac_address: MAC,
    created_at: now,
    updated_at: now,
    newest_events: { te: { val: 22.5, created_at: now } },
  };
  home.devices.push(device);
  home.widgets.push({ type: "ovra", payload: { device } });
  return device;
}
