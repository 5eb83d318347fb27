import { describe, expect, it, vi } from "vitest";

import {
  ApplianceAirConCore,
  ApplianceBase,
  ApplianceBlePrivate,
  ApplianceCoreBase,
  ApplianceGroupBase,
  ApplianceLight,
  ApplianceLightProjector,
  ApplianceStorageBattery,
  ApplianceZarovuRoru,
  IrApplianceTypeHelper,
  isActionableAppliance,
  whichApplianceOrApplianceGroup,
  zarovuRoruControlParamsActionLabel,
} from ".";
import { appliances, energyAppliances } from "../../../simulator/world/samples";
import type { JsonObject, JsonValue } from "../json";

const { AC, LIGHT, LIGHT_PROJECTOR, BLE_PRIVATE, MORNIN_PLUS } = appliances;

it.each([
  ["IR", true, false, true],
  ["AC", true, true, true],
  ["LIGHT_PROJECTOR", true, true, true],
  ["EL_FUEL_CELL", false, false, false],
  ["QRIO_LOCK", false, false, false],
  ["BLE_SESAME5", false, false, false],
  ["BLE_SESAME_BOT", false, false, true],
  ["MORNIN_PLUS", false, false, true],
  ["constructor", false, false, false],
  [undefined, false, false, false],
])("%s is told apart: infrared %s, preset %s, actionable %s", (type, infrared, preset, actionable) => {
  expect(IrApplianceTypeHelper.isIrAppliance(type)).toBe(infrared);
  expect(IrApplianceTypeHelper.isPreset(type)).toBe(preset);
  expect(isActionableAppliance(type)).toBe(actionable);
  expect(IrApplianceTypeHelper.toApplianceType(type)).toBe(infrared ? type : "IR");
});

it("parses appliances and groups by separate doors", () => {
  expect(() => ApplianceBase.parse(energyAppliances.eneFarm)).toThrow("unknown appliance type: EL_ENE_FARM");
  expect(() => ApplianceGroupBase.parse(AC)).toThrow("unknown appliance type: AC");
  expect(whichApplianceOrApplianceGroup(ApplianceGroupBase.parse(energyAppliances.eneFarm))).toBe(
    "appliance_group",
  );
  expect(whichApplianceOrApplianceGroup(ApplianceBase.parse(appliances.EL_FUEL_CELL))).toBe("appliance");
});

it.each(["ico_unknown", "", "ico_mute", null])("knows no appliance icon %j", (image) => {
  const appliance = ApplianceBase.parse({ ...LIGHT, image });
  expect(appliance.image).toBeUndefined();
  expect(appliance.toJson().image).toBe("");
});

it.each([
  [{ level: 0 }, { level: 2 }],
  [{ level: 4 }, { level: 2 }],
  [{ level: "3" }, { level: 2 }],
  [
    { level: 3, enable: true },
    { level: 3, enable: true },
  ],
  [undefined, undefined],
])("reads the automatic saving %j as %j", (auto_sem, expected) => {
  const written = ApplianceBase.parse({ ...AC, auto_sem }).toJson();
  expect(written.auto_sem).toEqual(expected);
  expect("auto_sem" in written).toBe(expected !== undefined);
});

it("shows a light's power only with a button for each state", () => {
  const light = new ApplianceLight(LIGHT);
  const onOnly = light.with({ light: { ...light.light, buttons: [{ name: "on" }] } });
  expect([light.powerIndicatorSupport, onOnly.powerIndicatorSupport]).toEqual([true, false]);
});

it("treats an unknown battery model as a common one", () => {
  const log = vi.spyOn(console, "log").mockImplementation(() => undefined);
  const battery = (id: string) =>
    new ApplianceStorageBattery({ ...appliances.EL_STORAGE_BATTERY, model: { id } }).getModelType();
  expect(battery("e1f4856a-07ce-4a0b-a400-887edf14bcb5")).toBe("e1f4856a-07ce-4a0b-a400-887edf14bcb5");
  expect(battery("other")).toBe("f5c1f392-2f83-4aab-beb8-dd55d2d2ac40");
  expect(log.mock.calls).toEqual([["unknown model.id: other"]]);
  log.mockRestore();
});

describe("a button layout", () => {
  const button = (name: string, image = "ico_io") => ({ type: "button", name, image });
  const layout = {
    x_size: 2,
    templates: [
      button("A", "no icon"),
      {
        type: "template",
        templates: [
          button("B"),
          {
            type: "control_buttons_1",
            templates: ["C1", "C2", "C3", "C4", "C5"].map((name) => button(name)),
          },
          { type: "dial_1", templates: [button("unknown")] },
          { type: "plus_minus_buttons_1", templates: [button("D1"), button("D2")] },
        ],
      },
      { type: "plus_minus_buttons_1", templates: [button("misplaced")] },
      button("E"),
    ],
  };
  const projector = new ApplianceLightProjector({
    ...LIGHT_PROJECTOR,
    light_projector: { layout, other: 1 },
  });

  it("lists the buttons it knows in reading order, once for all copies", () => {
    const buttons = projector.buttons();
    expect(buttons.map(({ name }) => name).join(" ")).toBe("A B C1 C2 C3 C4 C5 D1 D2 E");
    expect(projector.with({ nickname: "Renamed" }).buttons()).toBe(buttons);
  });

  it("goes back whole, also with an icon that this version can't draw", () => {
    expect(projector.toJson().light_projector).toEqual({ layout });
    expect(projector.buttons()[0]?.image).toBeUndefined();
  });
});

it("writes a table of macros even where there was none", () => {
  const ble = { ...(BLE_PRIVATE.ble as JsonObject), macros: null };
  expect(new ApplianceBlePrivate({ ...BLE_PRIVATE, ble }).toJson().ble).toMatchObject({ macros: {} });
});

it.each([
  [
    { command: "open", hi_speed_mode: "on", mornin_plus_ids: "curtain-left,gone" },
    "Open, Hi-Speed mode, Left",
  ],
  [{ hi_speed_mode: "off", mornin_plus_ids: "" }, ""],
] as const)("describes the curtain command %j", (params, label) => {
  expect(zarovuRoruControlParamsActionLabel(params, new ApplianceZarovuRoru(MORNIN_PLUS))).toBe(label);
});

it("describes a curtain command although the units are damaged", () => {
  const label = (devices: JsonValue) =>
    zarovuRoruControlParamsActionLabel(
      { command: "stop", mornin_plus_ids: "a" },
      new ApplianceZarovuRoru({ ...MORNIN_PLUS, mornin_plus: { devices } }),
    );
  expect([label({}), label([null, { id: "a", name: "Left" }])]).toEqual(["Stop", "Stop, Left"]);
});

it("names the type of a reference only where an action needs it", () => {
  const heater = new ApplianceCoreBase(appliances.EL_ELECTRIC_WATER_HEATER).toJson();
  expect(Object.keys(heater)).toEqual(["id", "device", "nickname", "image"]);
  expect(new ApplianceAirConCore({ ...AC, type: "IR" }).toJson().type).toBe("AC");
});

it("writes its members in the order that saved texts are compared by", () => {
  expect(
    Object.keys(
      ApplianceBase.parse({
        ...AC,
        matter_bridged_device_state: "exposed",
        aircon_smart_eco_mode: {},
      }).toJson(),
    ),
  ).toEqual([
    "id",
    "device",
    "nickname",
    "image",
    "type",
    "matter_bridged_device_state",
    "model",
    "settings",
    "aircon",
    "aircon_smart_eco_mode",
  ]);
  expect(Object.keys(ApplianceBase.parse(appliances.TV).toJson()).slice(-3)).toEqual([
    "model",
    "tv",
    "signals",
  ]);
});
