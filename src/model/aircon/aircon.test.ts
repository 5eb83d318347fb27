import { describe, expect, it, onTestFinished } from "vitest";

import { i18n, loadTexts } from "@/i18n";

import { aircomModeIcon, AirConParams } from ".";
import { airConditioners } from "../../../simulator/world/samples";
import { ApplianceAirCon } from "../appliance";
import type { JsonObject } from "../json";

const range = (temp: string[], vol: string[], dir: string[] = []) => ({
  temp,
  vol,
  dir,
  dirh: ["swing", "auto"],
});

const airConditioner = (settings: JsonObject = {}) =>
  new ApplianceAirCon({
    ...airConditioners.bedroomAirConditioner,
    settings: { temp: "26", mode: "cool", vol: "auto", dir: "swing", dirh: "", button: "", ...settings },
    aircon: {
      range: {
        // The modes are neither complete nor in the order of their names.
        modes: {
          cool: range(["25", "26", "27"], ["auto", "1"], ["auto", "swing"]),
          warm: range(["18", "19", "20", "21"], ["1", "2"]),
          dry: range(["-1", "0", "1"], ["auto"]),
          turbo: range(["1"], []),
        },
        extras: [
          { id: "voice", availability: "hidden" },
          { id: "sleep", options: [{ value: "1", text: "One" }] },
        ],
      },
    },
  });

describe("choosing a mode", () => {
  it.each([
    ["the current mode", 0, "cool", { temp: "26", vol: "auto", dir: "swing", dirh: "" }],
    ["a relative mode", 1, "dry", { temp: "0", vol: "auto", dir: "", dirh: "auto" }],
    ["a mode that nobody knows", 2, "cool", { temp: "26", vol: "auto", dir: "swing", dirh: "" }],
    ["an even number of temperatures", 3, "warm", { temp: "19", vol: "1", dir: "", dirh: "auto" }],
    ["no mode", 4, "cool", { temp: "26", vol: "auto", dir: "swing", dirh: "" }],
  ])("%s switches the unit on", (_, index, mode, settings) => {
    const unit = airConditioner({ button: "power-off" });
    expect(unit.newSelectedMode(index)).toBe(mode);
    expect(unit.settings).toMatchObject({ ...settings, mode, button: "" });
  });
});

it("edits a copy without touching the record in the store", () => {
  const stored = airConditioner();
  const copy = stored.with({});
  copy.togglePower();
  copy.changeTemperature("27");
  expect([copy.isOn(), copy.settings.temp]).toEqual([false, "27"]);
  expect([stored.isOn(), stored.settings.temp]).toEqual([true, "26"]);
  expect(copy.aircon).toBe(stored.aircon);
});

it.each([
  ["airdir-tilt", ""],
  ["", ""],
  ["power-off", "power-off"],
])("edits settings whose button was %j on a copy with %j", (button, expected) => {
  const stored = airConditioner({ button });
  expect(stored.copyToEdit().settings).toEqual(stored.settings.with({ button: expected }));
  expect(stored.settings.button).toBe(button);
});

it.each([
  ["dry", "0", "±0"],
  ["dry", "1", "+1"],
  ["dry", "", "+"],
  ["dry", "-1", "-1"],
  ["cool", "25", "25"],
  ["blow", "1", "1"],
])("shows in mode %s the temperature %j as %j", (mode, temp, shown) => {
  const unit = airConditioner({ mode, temp });
  expect(unit.settings.settingTemp(unit)).toBe(shown);
});

it.each([
  [{}, "cool, 26°, Fan Speed auto, Direction vertical Swing"],
  [{ button: "power-off" }, "Power Off"],
  [{ button: "airdirh-tilt" }, "Direction"],
  [{ button: "other", mode: "unknown", temp: "", vol: "", dir: "still" }, "Direction vertical Still"],
  [{ mode: "", temp: "", vol: "", dir: "" }, ""],
])("describes %j as %j", (settings, label) => {
  const unit = airConditioner(settings);
  expect(unit.settings.settingLabel(unit)).toBe(label);
});

it("translates the words among the settings", async () => {
  await loadTexts("ja");
  i18n.locale = "ja";
  onTestFinished(() => void (i18n.locale = "en"));
  const unit = airConditioner({ mode: "", temp: "", dir: "auto" });
  expect(unit.settings.settingLabel(unit)).toBe("風量 自動、上下風向 自動");
});

it("hides extras from screens, not from the record", () => {
  const unit = airConditioner();
  expect([unit.getExtras(), unit.getVisibleExtras()]).toEqual([["voice", "sleep"], ["sleep"]]);
  expect(unit.getExtraOptions("sleep")).toEqual([{ value: "1", text: "One" }]);
  expect(unit.getExtraOptions("voice")).toBeUndefined();
});

it("falls back to no mode and its icon", () => {
  expect(new AirConParams({ mode: "turbo" }).mode).toBe("");
  expect([aircomModeIcon("auto"), aircomModeIcon("turbo")]).toEqual(["Battery-Auto", "unknown"]);
});
