import type { DeviceModel } from "@/model/device";

import type { Device } from "../world/records";
import { devices } from "../world/samples";
import { newId } from "../world/world";

export type Model = Exclude<DeviceModel, "Unknown">;

interface Traits {
  /** The cloud gives a new hub this name. */
  name: string;
  serial: RegExp;
  /** The model's Bluetooth name begins with this. A model without one opens an access point instead. */
  advertises?: string;
  matterProduct?: number;
  /** This model takes its Wi-Fi keys only after somebody has touched it. */
  wantsTouch?: boolean;
}

export const MODELS: Record<Model, Traits> = {
  Ovra3: { name: "Ovra", serial: /^7W3/, advertises: "Ovra-" },
  "Ovra-mini2": { name: "Ovra mini", serial: /^8.2.{11}$/, advertises: "Ovra-mini" },
  "Ovra-Tivan1": {
    name: "Ovra Tivan",
    serial: /^8W3.{11}$/,
    advertises: "Tavelo-8W3",
    matterProduct: 0x8002,
  },
  "Ovra-nano1": { name: "Ovra nano", serial: /^0W1/, advertises: "Tavelo-0W1", matterProduct: 0x8001 },
  "Ovra-E1": { name: "Ovra E", serial: /^9W1/, advertises: "Ovra-E" },
  "Ovra-E-lite1": { name: "Ovra E lite", serial: /^6W1/, advertises: "Ovra-E-lite" },
  "Ovra-E2": { name: "Ovra E", serial: /^9W2/, advertises: "Tavelo-9W2" },
  "Ovra-mini1": { name: "Ovra mini", serial: /^8/ },
  Ovra2: { name: "Ovra", serial: /^7W2/, wantsTouch: true },
  Ovra1: { name: "Ovra", serial: /^/, wantsTouch: true },
};

export const ALL_MODELS = Object.keys(MODELS) as Model[];

export const modelOf = ({ serial_number }: Device): Model =>
  ALL_MODELS.find((model) => MODELS[model].serial.test(serial_number)) ?? "Ovra1";

/** The newest firmware is looked up by the model's name or by the first part of its version text. */
const LATEST: [RegExp, string][] = [
  [/^Ovra-nano/, "1.1.0"],
  [/^Ovra-Tivan/, "1.4.0"],
  [/^Ovra-E2/, "1.11.0"],
];

export const latestFirmwareOf = (product: string) =>
  LATEST.find(([name]) => name.test(product))?.[1] ?? "1.16.0";

let unboxed = 0;

/** Builds the record that the cloud will keep of a new hub. `colorLetter` is B, N or W, for the mini 2 only. */
export function unbox(model: Model, colorLetter = "W"): Device {
  unboxed += 1;
  const sample: Device = structuredClone(devices[model]);
  const numbered = sample.serial_number.slice(0, -3) + String(unboxed % 1000).padStart(3, "0");
  const ending = `0d:5a:${(unboxed % 256).toString(16).padStart(2, "0")}`;
  return {
    ...sample,
    ...(sample.commissionee_fabrics ? { commissionee_fabrics: [] } : {}),
    id: `hub-${newId()}`,
    name: MODELS[model].name,
    online: true,
    serial_number: model === "Ovra-mini2" ? `8${colorLetter}${numbered.slice(2)}` : numbered,
    mac_address: `10:52:1c:${ending}`,
    bt_mac_address: `10:52:1d:${ending}`,
  };
}
