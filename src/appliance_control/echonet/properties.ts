import type { EchonetLiteData } from "@/model/appliance";
import { type JsonValue, toText } from "@/model/json";

/** An appliance's values are keyed by property name. */
export type Properties = EchonetLiteData["state"];

export interface EchonetAppliance {
  id: string;
  echonetlite: Partial<EchonetLiteData>;
}

const NONE: Properties = {};

export const propertiesOf = ({ echonetlite }: EchonetAppliance): Properties => echonetlite.state ?? NONE;

/** The cloud supplies the labels for a property's values in the user's language. */
export const labelsOf = ({ echonetlite }: EchonetAppliance, property: string) =>
  echonetlite.localize?.properties?.[property]?.enum ?? {};

export const currentLabel = (appliance: EchonetAppliance, property: string): string | undefined =>
  labelsOf(appliance, property)[toText(propertiesOf(appliance)[property]) ?? ""]?.label;

/** Quantities come as numbers or as decimal texts. */
export function toQuantity(value: JsonValue | undefined): number | undefined {
  const quantity = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
  return typeof quantity === "number" && Number.isFinite(quantity) ? quantity : undefined;
}
