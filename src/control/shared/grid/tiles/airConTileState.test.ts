/*
 * Checks the text and colour of an air conditioner's tile against settings and the temperatures
 * that its mode offers.
 */
import { expect, it } from "vitest";

import { ApplianceAirCon } from "@/model/appliance";
import type { JsonObject } from "@/model/json";
import { airConJson } from "@/store/testing";

import { airConTileState } from "./airConTileState";

const several = ["25", "26", "27"];

/**
 * Without `temp` the appliance has no range for any mode, which is how a mode that the range lacks
 * is set up.
 */
function tileOf(settings: JsonObject & { mode: string }, temp?: string[]) {
  const modes = temp ? { [settings.mode]: { temp } } : {};
  return airConTileState(
    new ApplianceAirCon({ ...airConJson("ac"), settings, aircon: { range: { modes } } }),
  );
}

// Each row gives the settings, the temperatures on offer, the text and the colour. An undefined
// text means that there is no state at all, as when the power is off. An empty text still comes
// with a colour: cooling with 26 as the only temperature has nothing to choose, and that mode has
// no label.
it.each<
  [string, JsonObject & { mode: string }, string[] | undefined, string | undefined, string | undefined]
>([
  ["off", { mode: "cool", temp: "26", button: "power-off" }, several, undefined, undefined],
  ["cooling", { mode: "cool", temp: "26" }, several, "26°", "#32AED7"],
  ["cooling without a choice", { mode: "cool", temp: "26" }, ["26"], "", "#32AED7"],
  ["drying without a choice", { mode: "dry", temp: "0" }, ["0"], "DRY", "#48C984"],
  ["relative", { mode: "auto", temp: "2" }, ["-2", "0", "2"], "+2°", "#D1BA99"],
  ["relative, in the middle", { mode: "auto", temp: "0" }, ["-2", "0", "2"], "±0°", "#D1BA99"],
  ["without a temperature", { mode: "blow", temp: "" }, [], "FAN", "#B4B4B4"],
  ["in a mode that its range lacks", { mode: "cool", temp: "26" }, undefined, "26°", "#B4B4B4"],
  ["in no mode", { mode: "", temp: "" }, undefined, "", "#B4B4B4"],
])("an air conditioner %s", (_, settings, temperatures, text, color) => {
  expect(tileOf(settings, temperatures)).toEqual(text === undefined ? undefined : { text, color });
});
