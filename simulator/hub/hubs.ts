import type { EventStream } from "../stream/stream";
import type { Device } from "../world/records";
import type { World } from "../world/world";
import { AccessPoint } from "./accessPoint";
import { type House, Hub } from "./hub";
import { ALL_MODELS, latestFirmwareOf, type Model, unbox } from "./models";

/** The hubs around the phone are new ones that wait for their set-up, and those of the household. */
export class Hubs implements House {
  setupEnds: House["setupEnds"] = "registered";
  smartMeterScan: House["smartMeterScan"] = "found";
  isInRange = true;
  /** The hubs stand in the order in which the phone finds them. */
  #waiting: Hub[] = [];
  #known = new Map<Device, Hub>();
  #accessPoint?: AccessPoint;
  readonly #timers = new Set<NodeJS.Timeout>();
  readonly #simulator: { world: World; stream: EventStream };

  constructor(simulator: { world: World; stream: EventStream }) {
    this.#simulator = simulator;
    this.reset();
  }

  get world() {
    return this.#simulator.world;
  }

  get stream() {
    return this.#simulator.stream;
  }

  later(delay: number, step: () => void) {
    const timer = setTimeout(() => {
      this.#timers.delete(timer);
      step();
    }, delay);
    this.#timers.add(timer);
  }

  /** Until the panel says otherwise, a new hub of every model waits somewhere in the house. */
  reset() {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#timers.clear();
    this.#known.clear();
    this.setupEnds = "registered";
    this.smartMeterScan = "found";
    this.isInRange = true;
    this.#waiting = ALL_MODELS.map((model) => this.unbox(model));
  }

  unbox(model: Model, colorLetter?: string): Hub {
    const hub = this.#adopt(unbox(model, colorLetter));
    hub.version = latestFirmwareOf(model);
    return hub;
  }

  /** From now on only these hubs wait for their set-up, next to the phone. */
  plugIn(hubs: Hub[]) {
    this.#waiting = hubs;
    this.#accessPoint = undefined;
    for (const hub of hubs) Object.assign(hub, { isAtHand: true, hasToken: false });
  }

  installed(): Hub[] {
    return this.world.homes
      .flatMap((home) => home.devices)
      .map(
        (device) =>
          this.#known.get(device) ?? Object.assign(this.#adopt(device), { hasToken: true, isOnWifi: true }),
      );
  }

  inRange(): Hub[] {
    return this.isInRange
      ? [...new Set([...this.#waiting, ...this.installed()])].filter((hub) => hub.isInRange)
      : [];
  }

  /** The access point belongs to the first waiting hub of an older model. */
  get accessPoint(): AccessPoint | undefined {
    const hub = this.inRange().find(({ traits, hasToken }) => !traits.advertises && !hasToken);
    if (hub && hub !== this.#accessPoint?.hub) this.#accessPoint = new AccessPoint(hub);
    return hub && this.#accessPoint?.isOpen ? this.#accessPoint : undefined;
  }

  #adopt(device: Device): Hub {
    const hub = new Hub(this, device);
    this.#known.set(device, hub);
    return hub;
  }
}
