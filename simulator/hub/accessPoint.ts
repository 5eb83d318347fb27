import type { JsonObject } from "@/model/json";

import { Refusal } from "../server/http";
import { type Hub, NETWORKS, REFUSED_PASSWORD } from "./hub";

/** A hub's web server reports these states while the hub joins the home network. */
const State = {
  Idle: 1,
  WaitForTouch: 3,
  WaitForPost: 4,
  Processing: 5,
  Joining: 6,
};

const WRONG_PASSWORD = 202;
const UNKNOWN_DEVICE_CODE = 252;

const STEP = 700;

/** An older hub runs this web server behind the access point that it opens until it is set up. */
export class AccessPoint {
  #state = State.Idle;
  #reason = 0;
  #hasCode = false;
  /** Tries are counted, so that the pending steps of an earlier one can be ignored. */
  #tries = 0;

  constructor(readonly hub: Hub) {}

  /** A hub has one radio, so it closes its access point when it moves to the home network. */
  get isOpen() {
    return !this.hub.isOnWifi;
  }

  get ssid() {
    return `Ovra-${this.hub.suffix}`;
  }

  answer(asked: string, form: URLSearchParams): JsonObject {
    if (asked === "GET /status") return this.#status();
    if (asked === "POST /scan") return this.#scan();
    if (asked === "POST /keys") return this.#join(form);
    throw new Refusal(404, 404_000, `The hub has no ${asked}`);
  }

  touch() {
    if (this.#state === State.WaitForTouch) this.#state = State.WaitForPost;
  }

  #status() {
    return {
      state: this.#state,
      reason: this.#reason,
      device_code: Number(this.#hasCode),
      device_token: Number(this.hub.hasToken),
      mac: this.hub.device.mac_address,
    };
  }

  #scan() {
    this.#tries += 1;
    this.#reason = 0;
    this.#hasCode = false;
    this.#state = this.hub.traits.wantsTouch ? State.WaitForTouch : State.WaitForPost;
    return { aps: NETWORKS };
  }

  #join(form: URLSearchParams): JsonObject {
    if (this.#state !== State.WaitForPost) throw new Refusal(409, 409_000, "The hub is not waiting for keys");
    this.#hasCode = true;
    this.#state = State.Processing;
    this.#after(1, () => (this.#state = State.Joining));
    if (form.get("password") === REFUSED_PASSWORD) {
      this.#after(3, () => this.#fail(WRONG_PASSWORD));
      return {};
    }
    this.#after(2, () => (this.hub.isOnWifi = true));
    this.#after(5, () => this.hub.register(form.get("device_code") ?? "") || this.#fail(UNKNOWN_DEVICE_CODE));
    return {};
  }

  #fail(reason: number) {
    this.#reason = reason;
    this.#hasCode = false;
    this.#state = State.Idle;
    this.hub.isOnWifi = false;
  }

  #after(steps: number, step: () => void) {
    const own = this.#tries;
    this.hub.house.later(steps * STEP, () => own === this.#tries && step());
  }
}
