import { crashReporter } from "@/platform/crashReporter";

import { device, native, requests, start, told } from "./support";

it("runs in a build without keys, and says once what it leaves out", async () => {
  device.hasFirebase = false;
  device.permissions.notifications = "undetermined";
  await start();
  await told("Living room");
  expect(crashReporter.captureException(new Error("unsent"))).toMatch(/^[0-9a-f]{32}$/);

  for (const service of ["push messages", "analytics events", "crash reports"])
    expect(device.log.filter((line) => line.includes(service))).toHaveLength(1);
  expect(device.permissions.notifications).toBe("undetermined");
  expect(await requests("/1/fcm_tokens")).toEqual([]);
  expect(native("NativeRNFBTurboAnalytics", "logEvent")).not.toHaveBeenCalled();
  expect(native("RNSentry", "initNativeSdk")).not.toHaveBeenCalled();
});
