/*
 * Checks the icon tables as a whole: the glyph paths, the icons offered for each service,
 * appliance and country, and the lookup of appliance icons. The expected lists pin both the choice
 * and the order of icons, so a change to a row of correspondences shows up here.
 */
import { describe, expect, it, vi } from "vitest";

import { SIGNAL_ICON_IDS } from "@/model/iconKeys";
import { IconName } from "@/model/iconNames";

import { getApplianceIcon } from "./applianceIcons";
import { transformPath } from "./glyphs/tools/transformPath";
import { iconSet } from "./iconSet";
import { isServiceCorresponded, SignalIconService } from "./signals/correspondence";
import { SignalIcons } from "./signals/signalIcons";

const { OvraApp, AmazonAlexa, GoogleAssistant, Matter } = SignalIconService;

// Unknown kinds are logged.
vi.spyOn(console, "log").mockImplementation(() => {});

/**
 * The result follows the order of SIGNAL_ICON_IDS, and toEqual compares that order too.
 */
const offered = (service: number, type: string, icon: string, country = "JP") =>
  SIGNAL_ICON_IDS.filter((id) => isServiceCorresponded(SignalIcons[id], service, type, icon, country)).map(
    (id) => id.replace("ico_", ""),
  );

describe("glyphs", () => {
  it("draws every name as a path inside numbers", () => {
    // The count is exact, so it changes with every glyph added or removed.
    expect(iconSet.icons).toHaveLength(340);
    for (const { icon, properties } of iconSet.icons) {
      expect(icon.paths[0], properties.name).toMatch(/^M[\d\s,.a-z-]+$/i);
      // The pattern above admits letters, so "NaN" would pass it and needs a check of its own.
      expect(icon.paths[0], properties.name).not.toContain("NaN");
    }
  });

  it("scales and moves a path without touching the flags of its arcs", () => {
    // With scale 2 and offset 10, 20 the absolute M1,2 becomes 12 24, while the relative h3 is
    // only scaled to 6. The arc keeps its rotation of 30 and its flags 0 and 1.
    expect(transformPath("M1,2h3V4a5,6 30 0,1 7,-8A1,1 0 1,0 .5,1Z", 2, 10, 20)).toBe(
      "M12 24h6V28a10 12 30 0 1 14 -16A2 2 0 1 0 11 22Z",
    );
  });
});

describe("icons offered for a button", () => {
  const digits = (from: number, to: number) =>
    Array.from({ length: to - from + 1 }, (_, index) => `number_${from + index}`);

  // Zero and dash are offered abroad only, and 10 to 12, cs, bs and tv in Japan only.
  it.each([
    ["JP", [...digits(1, 12), "io", "minus", "plus", "arrow_bottom", "arrow_top", "cs", "bs", "tv", "mute"]],
    ["US", [...digits(0, 9), "io", "minus", "plus", "arrow_bottom", "arrow_top", "mute", "dash"]],
  ])("by voice on a learned television in %s", (country, icons) => {
    for (const service of [AmazonAlexa, GoogleAssistant]) {
      expect(offered(service, "IR", "ico_tv", country)).toEqual(icons);
    }
  });

  // The empty lists have different causes: Matter has no row for televisions, voice rows need the
  // type IR, and EL_SMART_METER has no type bit at all.
  it.each([
    [
      AmazonAlexa,
      "IR",
      "ico_light",
      ["on", "off", "night_light", "bright", "dark", "colortemp_up", "colortemp_down"],
    ],
    [GoogleAssistant, "IR", "ico_fan", ["on", "off"]],
    [Matter, "IR", "ico_fan", ["on", "off", "io_without_tv"]],
    [Matter, "IR", "ico_tv", []],
    [AmazonAlexa, "LIGHT", "ico_light", []],
    [OvraApp, "EL_SMART_METER", "ico_smartmeter", []],
  ])("by service %i on %s with %s", (service, type, icon, icons) => {
    expect(offered(service, type, icon)).toEqual(icons);
  });

  it("on the application's own screens", () => {
    // The app row covers every type and kind, so what stays out are the four icons for voice only
    // and the fifteen offered nowhere.
    expect(offered(OvraApp, "BLE_PRIVATE", "ico_ble_device")).toHaveLength(76);
  });
});

it("tells an appliance without an icon from one whose icon is not known", () => {
  expect(getApplianceIcon()?.iconName).toBe(IconName.Unknown);
  expect(getApplianceIcon("ico_unknown")?.iconName).toBe(IconName.Unknown);
  expect(getApplianceIcon("ico_spaceship")).toBeUndefined();
});
