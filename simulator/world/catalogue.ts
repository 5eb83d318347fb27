/*
 * Lists the models that can be registered for a type of remote control, and finds the sample
 * behind a type. Samples become entries with their own models, and further makers and names are
 * then laid over the same prototypes. Such entries differ in their model only and share one sample
 * object, so a change to that object would show in all of them.
 */
import type { IrApplianceType } from "@/model/appliance";
import type { JsonObject } from "@/model/json";

import type { Appliance } from "./records";
import { airConditioners, appliances, remotes } from "./samples";

// These remote controls and energy appliances can be registered. A new appliance is a copy of its prototype.

export interface KnownModel {
  model: JsonObject & { id: string };
  prototype: Appliance;
}

/**
 * Keeps the order of its arguments, with one entry for each, which the tuple casts below rely on.
 */
const known = (...prototypes: Appliance[]): KnownModel[] =>
  prototypes.map((prototype) => ({ model: prototype.model as KnownModel["model"], prototype }));

/** One remote control is listed under several names, so that the lists of makers and models offer a choice. */
const alike = ({ prototype }: KnownModel, manufacturer: string, names: string[]): KnownModel[] =>
  names.map((name) => ({
    prototype,
    model: {
      ...(prototype.model as JsonObject),
      id: `model-${manufacturer}-${name}`.toLowerCase().replaceAll(/[^a-z0-9]+/g, "-"),
      manufacturer,
      remote_name: name,
      series: "",
      name: `${manufacturer} ${name}`,
    },
  }));

const [large, medium, small] = known(
  airConditioners.livingRoomAirConditioner,
  airConditioners.kidsRoomAirConditioner,
  airConditioners.bedroomAirConditioner,
) as [KnownModel, KnownModel, KnownModel];
const [tv] = known(remotes.livingRoomTv) as [KnownModel];
const [light, plainLight] = known(remotes.livingRoomLight, remotes.studyLight) as [KnownModel, KnownModel];
const [projector] = known(remotes.bedroomProjector) as [KnownModel];

/**
 * “K55 Pro” by Kagami gets the id “model-kagami-k55-pro” and shares the prototype of tv. The
 * satisfies check demands a list for each type but “IR”.
 */
export const remoteModels: Record<string, KnownModel[]> = {
  AC: [
    medium,
    large,
    small,
    ...alike(medium, "Yukihana", ["YH-S1", "YH-S2"]),
    ...alike(small, "Soyokaze", ["SK-10", "SK-12"]),
  ],
  TV: [tv, ...alike(tv, "Kagami", ["K32", "K55 Pro"])],
  LIGHT: [light, plainLight, ...alike(light, "Tomoshibi", ["TS-8", "TS-12"])],
  LIGHT_PROJECTOR: [projector],
} satisfies Record<Exclude<IrApplianceType, "IR">, KnownModel[]>;

export const prototypeOf = (type: string): Appliance | undefined =>
  appliances[type as keyof typeof appliances] as Appliance | undefined;
