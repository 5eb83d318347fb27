/*
 * Holds the catalogue of hub models and selects from it in two ways: by series and country, or by
 * what a Bluetooth scan has heard. Both ways return the same kind of entry, so one grid can draw
 * either list. Detection looks in the family list only.
 */
import { isOvraMatterDevice, MATTER_MODELS } from "@/blufi/shared";
import { DeviceModel, DeviceModelName } from "@/model/device";
import type { DiscoveredPeripheral } from "@/store/slices/blufi";

export interface ModelEntry {
  /** This model is drawn, and set up over Bluetooth. */
  model: DeviceModel;
  label: string;
  /** The names are those printed on the hubs. */
  deviceNames: string;
  testID: string;
  /**
   * Leaving this out means that the model is offered in every country.
   */
  isJapanOnly?: boolean;
  /**
   * This decides which set-up path follows a choice in the grid, and whether the model is stored
   * as `Ovra1stGen`.
   */
  hasAccessPoint?: boolean;
}

/**
 * The extra fields are spread last so that they can override the defaults, as the joint label of
 * Ovra 1 and 2 does.
 */
const entry = (
  name: keyof typeof DeviceModel,
  deviceNames: string,
  id: string,
  more?: Partial<ModelEntry>,
): ModelEntry => ({
  model: DeviceModel[name],
  label: DeviceModelName[name],
  deviceNames,
  testID: `SelectOvra_Model${id}`,
  ...more,
});

const FAMILY = [
  entry("OvraTivan1stGen", "Ovra-8W3", "OvraTivan1"),
  entry("OvraNano1stGen", "Ovra-0W1", "OvraNano1"),
  entry("OvraMini2ndGen", "Ovra-8W2 / Ovra-8B2 / Ovra-8N2", "OvraMini2"),
  entry("Ovra3rdGen", "Ovra-7W3", "Ovra3"),
  entry("OvraMini1stGen", "Ovra-8W1", "OvraMini1", { hasAccessPoint: true }),
  entry("Ovra1stGen", "Ovra-04 / Ovra-7W2", "Ovra1_2", {
    label: "Tavelo Ovra 1 / 2",
    hasAccessPoint: true,
    isJapanOnly: true,
  }),
];

const ENERGY = [
  entry("OvraE", "Ovra-9W1", "OvraE1", { isJapanOnly: true }),
  entry("OvraELite", "Ovra-6W1", "OvraELite", { isJapanOnly: true }),
];

export const modelsOffered = (isEnergy: boolean, country: string) =>
  (isEnergy ? ENERGY : FAMILY).filter(({ isJapanOnly }) => !isJapanOnly || country === "JP");

/**
 * Matter data counts only when the name is missing or empty. A peripheral with a name of another
 * form gives `undefined`, which matches no entry later on.
 */
function modelOf({ name, advertising }: DiscoveredPeripheral): DeviceModel | undefined {
  if (!name) return MATTER_MODELS.find((model) => isOvraMatterDevice(model, advertising.parsedData));
  if (name.startsWith("Tavelo-0W1")) return DeviceModel.OvraNano1stGen;
  return name.startsWith("Tavelo-8W3") ? DeviceModel.OvraTivan1stGen : undefined;
}

/** Lists each model once, in the order in which it was first heard. */
export const modelsDetected = (peripherals: DiscoveredPeripheral[]): ModelEntry[] =>
  [...new Set(peripherals.map(modelOf))].flatMap((heard) => FAMILY.filter(({ model }) => model === heard));
