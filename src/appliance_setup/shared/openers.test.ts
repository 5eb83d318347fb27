/*
 * Drives `scanWithEnergyHub` through its alert, the firmware screen and the delay after it, and
 * compares the screens opened with the expected order.
 */
import { afterEach, expect, it, vi } from "vitest";

import { Device } from "@/model/device";
import { Alert } from "@/platform/alert";
import { deviceJson } from "@/store/testing";

import { scanWithEnergyHub } from "./openers";

/**
 * Vitest moves `vi.mock` calls above the imports, so the list that their factories use must be
 * hoisted too.
 */
const opened = vi.hoisted(
  () => [] as { screen: string; params: { onDismissed?: (result: string) => void } }[],
);
vi.mock("@/navigation/go", () => ({
  openScreen: (screen: string, params: never) => opened.push({ screen, params }),
}));
vi.mock("@/setup/shared/openers", () => ({
  openFirmwareUpdate: (params: never) => opened.push({ screen: "UpdateFirmwareWithStream", params }),
}));

afterEach(() => vi.useRealTimers());

it.each([
  ["Later", "", ["SelectEchonetLiteAppliance"]],
  ["Update", "other", ["UpdateFirmwareWithStream"]],
  ["Update", "firmware_updated", ["UpdateFirmwareWithStream", "SelectEchonetLiteAppliance"]],
])("an old energy hub is updated if the user wants: %s, %s", (choice, result, screens) => {
  // Fake timers have to be in place before the call that may schedule the delayed scan.
  vi.useFakeTimers();
  const alert = vi.spyOn(Alert, "alert").mockImplementation(() => {});
  scanWithEnergyHub(
    new Device(deviceJson("old", { serial_number: "9W1000000001", firmware_version: "Ovra-E/1.8.4" })),
  );
  alert.mock.lastCall?.[2]?.find(({ text }) => text === choice)?.onPress?.();
  // After "Later" the first entry is the appliance list, which has no `onDismissed`, so nothing
  // happens here.
  opened[0]?.params.onDismissed?.(result);
  vi.runAllTimers();
  // `splice(0)` also empties the shared list for the next case.
  expect(opened.splice(0).map(({ screen }) => screen)).toEqual(screens);
});
