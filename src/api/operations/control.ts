/*
 * Declares the calls that operate appliances, send stored signals and scenes, and manage those
 * signals. The calls that make something act are wrapped in `command`; reading a lock's status and
 * editing signals use plain `get` and `post`. The form builders take the appliance's id first and
 * ignore it, because it belongs to the path.
 */
import type { AirConParams } from "@/model/aircon";
import {
  ApplianceAirCon,
  type LightState,
  type ZarovuRoruControlParams,
  type ZarovuRoruState,
} from "@/model/appliance";

import { command, get, post } from "../http/declare";
import type { Id } from "../http/encoding";
import { asReceived, built } from "../http/results";
import { type InfraredSignal, toMessage } from "../infraredSignal";

/**
 * Translates the short names of the model into the cloud's field names. With a `temp` of "25" and
 * the extras `{ fan: "1" }`, the form holds `temperature` "25" and `extra.fan` "1". The prefix
 * keeps an extra from replacing a standard field of the same name.
 */
function toAirConForm(_appliance: Id, params: AirConParams, extras: Readonly<Record<string, string>> = {}) {
  return {
    temperature: params.temp,
    operation_mode: params.mode,
    air_volume: params.vol,
    air_direction: params.dir,
    air_direction_h: params.dirh,
    button: params.button,
    temperature_unit: params.temp_unit,
    ...Object.fromEntries(Object.entries(extras).map(([id, value]) => [`extra.${id}`, value])),
  };
}

export const UpdateAirConSettings = command(
  post({
    path: "/2/appliances/{appliance}/aircon_settings",
    form: toAirConForm,
    result: built(ApplianceAirCon),
  }),
);

export const SendTVButton = command(post({ path: "/1/appliances/{appliance}/tv", form: ["button"] }));

export const SendLightButton = command(
  post({ path: "/1/appliances/{appliance}/light", form: ["button"], result: asReceived<LightState> }),
);

export const SendLightProjectorButton = command(
  post({ path: "/1/appliances/{appliance}/light_projector", form: ["button"] }),
);

export const SendSignal = command(post({ path: "/1/signals/{signal}/send" }));
export const SendScene = command(post({ path: "/1/scenes/{scene}/send" }));

export const ControlZarovuRoru = command(
  post({
    path: "/1/appliances/{appliance}/mornin_plus",
    // `command` is renamed to `order` here because it would otherwise hide the imported function
    // of that name; the form still sends it as `command`.
    form: (_appliance: Id, { hi_speed_mode, mornin_plus_ids, command: order }: ZarovuRoruControlParams) => ({
      hi_speed_mode,
      mornin_plus_ids,
      command: order,
    }),
    result: asReceived<ZarovuRoruState>,
  }),
);

// The lock's own event on the stream tells the outcome, not the event id.
export const ControlQrio = command(
  post({
    path: "/1/appliances/{appliance}/qrio",
    // The order goes out as a word, whereas `GetQrioStatus` reports the lock's state as a number.
    form: (_appliance: Id, order: "open" | "close") => ({ command: order }),
  }),
);

/** A lock's value is 1 when it is unlocked and 2 when it is locked. */
export type QrioLockStatus = { main_lock: number; sub_lock?: number };

export const GetQrioStatus = get({
  path: "/1/qrio/{appliance}/status",
  result: asReceived<{ status: QrioLockStatus }>,
});

export const CreateSignal = post({
  path: "/1/appliances/{appliance}/signals",
  form: (_appliance: Id, name: string, image: string, signal: InfraredSignal) => ({
    name,
    image,
    message: toMessage(signal),
  }),
});

/**
 * The infrared message is not among these fields, so this call changes only how a signal is shown.
 */
export const UpdateSignal = post({ path: "/1/signals/{signal}", form: ["name", "image"] });
export const UpdateSignalOrder = post({ path: "/1/appliances/{appliance}/signal_orders", form: ["signals"] });
export const DeleteSignal = post({ path: "/1/signals/{signal}/delete" });
