/*
 * Decides which button icons can be offered for a service, an appliance and a country. Services,
 * appliance types and appliance kinds are bit masks, and a Correspondence row joins one mask of
 * each with an optional list of countries. The named lists of rows are attached to the icons
 * elsewhere, and isServiceCorresponded turns its string arguments into bits and looks for one row
 * that fits in every respect.
 */
import type { IrApplianceType } from "@/model/appliance";
import type { ApplianceIconId } from "@/model/iconKeys";

/** Each service that can operate a button is one bit, so that they can be combined. */
export const SignalIconService = { OvraApp: 1, AmazonAlexa: 2, GoogleAssistant: 4, Matter: 8 } as const;

/**
 * All is the sum of the bits, 1 + 2 + 4 + 8 + 16 = 31, and must grow with a new type, or the app
 * row would not cover it.
 */
const SignalIconApplianceType = { AC: 1, TV: 2, LIGHT: 4, IR: 8, BlePrivate: 16, All: 31 } as const;

/**
 * Thirteen kinds fill the bits up to 4096, which makes All 8191. A further kind would take 8192
 * and raise All to 16383.
 */
const SignalIconApplianceKind = {
  AC: 1,
  TV: 2,
  Light: 4,
  AVR: 8,
  Fan: 16,
  Cleaner: 32,
  Audio: 64,
  Curtain: 128,
  AirPurifier: 256,
  Other: 512,
  LightProjector: 1024,
  Projector: 2048,
  BlePrivate: 4096,
  All: 8191,
} as const;

/**
 * Within a mask one shared bit is enough, but all the fields of a row must fit at once.
 */
export interface Correspondence {
  service: number;
  type: number;
  appliance: number;
  /** Without a list, every country is included. */
  countries?: readonly string[];
}

const { OvraApp, AmazonAlexa, GoogleAssistant, Matter } = SignalIconService;
const Type = SignalIconApplianceType;
const Kind = SignalIconApplianceKind;

/**
 * Countries are compared as plain strings. A code in neither this list nor the Japanese one fits
 * only rows without countries.
 */
const NonJP = ["US", "CA", "SG", "AU", "NZ", "OTHERS"];
/**
 * Clearing bit 2 from 8191 leaves 8189.
 */
const NOT_TV = Kind.All & ~Kind.TV;

const app: Correspondence = { service: OvraApp, type: Type.All, appliance: Kind.All };
const learned = (service: number, appliance: number, countries?: string[]): Correspondence => ({
  service,
  type: Type.IR,
  appliance,
  countries,
});
/**
 * The mask is 2 | 4 = 6, so a row with it fits either assistant: 6 & 2 is 2 and 6 & 4 is 4.
 */
const voice = AmazonAlexa | GoogleAssistant;

/** Each combination of places that offer a button's icon has a short name. */
export const correspondences = {
  app: [app],
  appAndVoiceTV: [app, learned(voice, Kind.TV)],
  appAndVoiceTVInJapan: [app, learned(voice, Kind.TV, ["JP"])],
  appAndVoiceTVAbroad: [app, learned(voice, Kind.TV, NonJP)],
  appAndVoiceLight: [app, learned(voice, Kind.Light)],
  voiceLight: [learned(voice, Kind.Light)],
  appVoiceAndMatter: [app, learned(voice | Matter, NOT_TV)],
  appAndMatter: [app, learned(Matter, NOT_TV)],
  /** Such an icon is still drawn where it is stored, but the picker never offers it. */
  nowhere: [],
} satisfies Record<string, Correspondence[]>;

/**
 * The Record type makes the compiler demand a bit for each new appliance type. A light projector
 * shares the bit of a light here and differs only by its kind.
 */
const typeOfAppliance: Record<IrApplianceType | "BLE_PRIVATE", number> = {
  AC: Type.AC,
  TV: Type.TV,
  LIGHT: Type.LIGHT,
  LIGHT_PROJECTOR: Type.LIGHT,
  IR: Type.IR,
  BLE_PRIVATE: Type.BlePrivate,
};
const types: ReadonlyMap<string, number> = new Map(Object.entries(typeOfAppliance));

const kindOfIcon: Record<ApplianceIconId, number> = {
  ico_ac_0: Kind.AC,
  ico_ac_1: Kind.AC,
  ico_audio: Kind.Audio,
  ico_av: Kind.Audio,
  ico_tv: Kind.TV,
  ico_fan: Kind.Fan,
  ico_light: Kind.Light,
  ico_light_projector: Kind.LightProjector,
  ico_projector: Kind.Projector,
  ico_robot: Kind.Cleaner,
  ico_curtain: Kind.Curtain,
  ico_air_purifier: Kind.AirPurifier,
  ico_ble_device: Kind.BlePrivate,
  ico_other: Kind.Other,
  ico_battery: Kind.Other,
  ico_evcd: Kind.Other,
  ico_electric_water_heater: Kind.Other,
  ico_power_dist_board: Kind.Other,
  ico_smartmeter: Kind.Other,
  ico_solarpower: Kind.Other,
  ico_instantaneous_water_heater: Kind.Other,
  ico_ene_farm: Kind.Other,
  ico_lock: Kind.Other,
  ico_bot: Kind.Other,
  ico_sesame_bot: Kind.Other,
};
const kinds: ReadonlyMap<string, number> = new Map(Object.entries(kindOfIcon));

/**
 * An unknown key yields 0, which shares no bit with any mask, so the appliance is offered no icons
 * and nothing is thrown.
 */
function lookUp(table: ReadonlyMap<string, number>, key: string, what: string): number {
  const bit = table.get(key);
  if (bit === undefined) console.log(`unsupported appliance ${what}: ${key}`);
  return bit ?? 0;
}

/** Tells whether a button icon may be chosen for this service on this appliance in this country. */
export function isServiceCorresponded(
  signalIcon: { corresponded: readonly Correspondence[] },
  service: number,
  applianceType: string,
  applianceIconName: string,
  country: string,
): boolean {
  const type = lookUp(types, applianceType, "type");
  const kind = lookUp(kinds, applianceIconName, "icon name");
  // For an empty list some() returns false, which is how the icons marked nowhere stay out.
  // "ico_fan" on "IR" for Matter fits the second row of appVoiceAndMatter: 14 & 8, 8 & 8 and 8189
  // & 16 are all non-zero, and no country is asked for.
  return signalIcon.corresponded.some(
    (row) =>
      (row.service & service) !== 0 &&
      (row.type & type) !== 0 &&
      (row.appliance & kind) !== 0 &&
      (row.countries?.includes(country) ?? true),
  );
}
