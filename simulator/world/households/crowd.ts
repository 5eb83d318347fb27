/*
 * Builds one home with 20 hubs, 400 appliances, 100 scenes and 100 automations by cycling through
 * a few samples. Hubs come first because appliances and automations point at them, then the
 * appliances, whose lights the scenes and automations switch. Ids and choices follow from the
 * index, so they are the same on each call.
 */
import type { Appliance, Automation, Control, Device } from "../records";
import {
  airConditioners,
  appliances,
  automations,
  devices,
  referenceTo,
  remotes,
  sceneActions,
} from "../samples";
import { createHome, createUser, World } from "../world";
import { bringUpToDate } from "./family";

/**
 * APPLIANCES must be a multiple of HUBS, as the quotient, here 20, serves as a whole number of
 * appliances per room.
 */
const HUBS = 20;
const APPLIANCES = 400;
const SCENES = 100;
const AUTOMATIONS = 100;

const HUB_KINDS = [devices.Ovra3, devices["Ovra-Tivan1"], devices["Ovra-mini2"], devices.Ovra2];
const APPLIANCE_KINDS: Appliance[] = [
  airConditioners.livingRoomAirConditioner,
  appliances.LIGHT,
  appliances.TV,
  appliances.IR,
  airConditioners.bedroomAirConditioner,
  remotes.studyLight,
  airConditioners.kidsRoomAirConditioner,
  appliances.LIGHT_PROJECTOR,
];

const times = <T>(count: number, make: (index: number) => T): T[] =>
  Array.from({ length: count }, (_, index) => make(index));
const pick = <T>(kinds: T[], index: number) => kinds[index % kinds.length] as T;

/** This inn has far more of everything than a home has, and serves for measurements. */
export function crowd(now = Date.now()): World {
  const hubs = times(HUBS, (index): Device => {
    // The clone keeps the shared samples apart from this world's hubs, which are handed to
    // bringUpToDate.
    const kind = structuredClone(pick(HUB_KINDS, index));
    // Starting at 1000 keeps the ending at four digits, as many as are cut off, so the serial
    // numbers keep their length.
    const ending = String(1000 + index);
    const serial_number = `${kind.serial_number.slice(0, -4)}${ending}`;
    return { ...kind, id: `hub-${index + 1}`, name: `Room ${index + 1}`, serial_number };
  });
  bringUpToDate(hubs, now);
  const perRoom = APPLIANCES / HUBS;
  const things = times(APPLIANCES, (index): Appliance => {
    const room = Math.floor(index / perRoom);
    // The sample's own hub is dropped before cloning, since the room's hub replaces it. Index 45
    // is place 5 in room 2, so it copies studyLight and its nickname ends in “3-6”.
    const { device: _, ...kind } = pick(APPLIANCE_KINDS, index % perRoom);
    const copy = structuredClone(kind) as Appliance;
    return {
      ...copy,
      id: `appliance-${index + 1}`,
      nickname: `${copy.nickname} ${room + 1}-${(index % perRoom) + 1}`,
      device: pick(hubs, room),
      ...(copy.signals
        ? {
            signals: (copy.signals as { id: string }[]).map((signal) => ({
              ...signal,
              id: `${signal.id}-${index + 1}`,
            })),
          }
        : {}),
    } as Appliance;
  });
  // This must not be empty, or pick would return undefined in spite of its cast.
  const lights = things.filter(({ type }) => type === "LIGHT");
  // Scene 1 switches the first two lights and scene 2 the second and third, so neighbours share a
  // light.
  const scenes = times(SCENES, (index): Control => ({
    type: "scene",
    payload: {
      id: `scene-${index + 1}`,
      name: `Evening ${index + 1}`,
      home: "home-inn",
      image: "ico_play",
      interval_level: 0,
      actions: [0, 1].map((offset) => ({
        ...sceneActions.light,
        id: `action-${index + 1}-${offset + 1}`,
        action: { appliance: referenceTo(pick(lights, index + offset)), params: { button: "on" } },
      })),
    },
  }));
  // Hubs wrap round: automation 21 watches Room 1 again.
  const rules = times(AUTOMATIONS, (index): Automation => ({
    ...automations.temperature_over,
    id: `automation-${index + 1}`,
    name: `Warm room ${index + 1}`,
    home: "home-inn",
    triggers: [
      {
        id: `trigger-${index + 1}`,
        type: "temperature_over",
        trigger: { value: 28, device: pick(hubs, index) },
      },
    ],
    actions: [0, 1].map((offset) => ({
      id: `automation-action-${index + 1}-${offset + 1}`,
      type: "light",
      action: { appliance: referenceTo(pick(lights, index + offset)), params: { button: "off" } },
    })),
  }));
  const kei = createUser("user-kei", { nickname: "Kei", email: "kei@example.com" });
  // The id must match the home named in the scenes and automations above.
  const inn = createHome("home-inn", "Inn", kei, {
    devices: hubs,
    automations: rules,
    controls: [...things.map((payload): Control => ({ type: "appliance", payload })), ...scenes],
    widgets: hubs.map((device) => ({ type: "ovra", payload: { device } })),
  });
  return new World("crowd", kei, { homes: [inn] });
}
