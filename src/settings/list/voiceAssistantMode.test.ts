/*
 * Checks which voice assistants are offered for the hubs in an account's homes. Each case builds
 * dashboards from bare serial numbers and passes them through the real `toHomeDashboard`.
 */
import { expect, it } from "vitest";

import { toHomeDashboard } from "@/model/home";
import { initialAccountState } from "@/store/rootState";
import { deviceJson } from "@/store/testing";

import { voiceAssistantMode } from "./voiceAssistantMode";

/**
 * The test devices differ in nothing but these serial numbers, so their capabilities have to
 * follow from them.
 */
const INFRARED = "7W312345678901";
const ENERGY = "6W1";
const UNKNOWN = "??";

const home = (...serials: string[]) =>
  toHomeDashboard({
    home: { id: "h", name: "h", users: [] },
    dashboard: {
      devices: serials.map((serial_number) =>
        deviceJson(serial_number, { serial_number, firmware_version: "1" }),
      ),
      controls: [],
      widgets: [],
      updatable_devices: [],
    },
  });

// In the first row the infrared hub is in the second home, so stopping at the first one would
// wrongly give "show_alexa_only".
it.each([
  ["an infrared hub in another home", [home(ENERGY), home(INFRARED)], "show_all"],
  ["energy hubs alone", [home(ENERGY)], "show_alexa_only"],
  ["hubs of unknown models", [home(UNKNOWN)], undefined],
  ["no hub", [home()], undefined],
])("offers what the hubs can serve: %s", (_, homes, mode) => {
  // The same homes are tried with and without a user: hubs alone offer nothing.
  const account = { ...initialAccountState, homes };
  expect(voiceAssistantMode({ account: { ...account, user: {} } })).toBe(mode);
  expect(voiceAssistantMode({ account })).toBeUndefined();
});
