/*
 * Builds the sample actions that scenes and automations are made of, once, when the module loads.
 * Each one pairs a short reference to a sample appliance with the parameters for its type. The
 * automation set spreads the scene set and adds two more, so both hold the same action objects.
 */
import type { JsonObject, JsonValue } from "@/model/json";

import type { Action, Appliance } from "../records";
import { bedroomAirConditioner, livingRoomAirConditioner } from "./airConditioners";
import { coffeeMachine, curtain, deskLamp } from "./partnerDevices";
import { bedroomProjector, livingRoomFan, livingRoomLight, livingRoomTv, studyLight } from "./remotes";

/** An action refers to its appliance by these members only. */
export function referenceTo(appliance: Appliance): JsonObject {
  // The hub is passed on as the same object, not copied. A missing model is left out altogether
  // instead of becoming a member that is undefined.
  const { id, device, nickname, image, type, model } = appliance;
  return { id, device, nickname, image, type, ...(model === undefined ? {} : { model }) };
}

/**
 * The id joins type and appliance: "aircon" for the living room gives
 * "action-aircon-aircon-living-room". Two actions of one type for one appliance would get the same
 * id, so a variant needs an id of its own, as "action-light-off" has.
 */
const action = (type: string, appliance: Appliance, rest: JsonObject): Action => ({
  id: `action-${type}-${appliance.id}`,
  type,
  action: { appliance: referenceTo(appliance), ...rest },
});

/**
 * The cast is needed because the Appliance type does not name signals. An empty list gives
 * undefined.
 */
const firstSignal = ({ signals }: Appliance) => (signals as JsonValue[])[0];

const warm = {
  temp: "22",
  mode: "warm",
  vol: "auto",
  dir: "auto",
  dirh: "auto",
  button: "",
  temp_unit: "c",
};

/** There is one action of every type that a scene may hold. */
export const sceneActions = {
  aircon: action("aircon", livingRoomAirConditioner, { params: warm }),
  signal: action("signal", livingRoomFan, { signal: firstSignal(livingRoomFan) }),
  tv_signal: action("signal", livingRoomTv, { signal: firstSignal(livingRoomTv) }),
  light_signal: action("signal", studyLight, { signal: firstSignal(studyLight) }),
  tv: action("tv", livingRoomTv, { params: { button: "power" } }),
  light: action("light", livingRoomLight, { params: { button: "on" } }),
  light_projector: action("light_projector", bedroomProjector, { params: { button: "night" } }),
  mornin_plus: action("mornin_plus", curtain, {
    params: { hi_speed_mode: "off", mornin_plus_ids: "curtain-left,curtain-right", command: "open" },
  }),
  sesame_bot: action("sesame_bot", coffeeMachine, { params: { control_type: "click" } }),
  ble_private_macro: action("ble_private_macro", deskLamp, { ble_private_macro: { id: "macro-lamp-power" } }),
} satisfies Record<string, Action>;

/** An automation may also start an air conditioner gradually, or run a scene. */
export const automationActions = {
  ...sceneActions,
  slowstart_aircon: action("slowstart_aircon", bedroomAirConditioner, {
    payload: { params: warm, duration: 1800 },
  }),
  scene: {
    id: "action-scene-morning",
    type: "scene",
    action: {
      scene: {
        id: "scene-morning",
        name: "Good morning",
        home: "home-tokyo",
        image: "ico_play",
        interval_level: 0,
      },
    },
  },
} satisfies Record<string, Action>;
