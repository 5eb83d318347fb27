/*
 * Checks which models are offered in which country, and how the peripherals of a scan become a
 * list of models.
 */
import { expect, it } from "vitest";

import type { DiscoveredPeripheral } from "@/store/slices/blufi";

import { modelsDetected, modelsOffered } from "./models";

it("offers the oldest models and the energy series in Japan only", () => {
  // Each pair counts the family first and the energy series second. Outside Japan the family loses
  // its one restricted entry, and the energy series loses both.
  const counts = (country: string) =>
    [false, true].map((isEnergy) => modelsOffered(isEnergy, country).length);
  expect([counts("JP"), counts("US")]).toEqual([
    [6, 2],
    [5, 0],
  ]);
});

it("names each detected model once, by its name or by its Matter data", () => {
  const named = (name: string): DiscoveredPeripheral => ({ id: name, name, advertising: {} });
  const nameless: DiscoveredPeripheral = {
    id: "nameless",
    advertising: {
      parsedData: {
        type: "matter",
        opCode: 0,
        discriminator: [0, 0],
        vendorId: [0xff, 0xf1],
        productId: [0x80, 0x01],
        additionalDataFlag: 0,
      },
    },
  };
  // The kettle matches no model and drops out. The nameless hub is recognised by its Matter data
  // as a nano, so the named nano at the end adds nothing, and the nano comes before the Tivan.
  const heard = [named("Kettle"), nameless, named("Tavelo-8W3AAAAAA"), named("Tavelo-0W1BBBBBB")];
  expect(modelsDetected(heard).map(({ label }) => label)).toEqual(["Tavelo Ovra nano", "Tavelo Ovra Tivan"]);
});
