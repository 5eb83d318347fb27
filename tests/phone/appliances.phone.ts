import { press, requests, start, told } from "./support";

it("unlocks, locks and charges with the EV charger", async () => {
  await start();
  await press("Car charger");
  await press("Unlock charger");
  await told("Lock charger");
  // The gauge and the buttons come back only when the waiting animation has reported the end of a pass.
  await told("0%");
  await press("Lock charger");
  await told("28.4 kWh");

  await press("Charge");
  await told("- kWh");
  await told("28.4 kWh");
  expect(await requests("/echonetlite/set")).toMatchObject([
    { body: { vehicle_connection_confirmation: "16" } },
  ]);
  expect(await requests("/echonetlite/setget")).toMatchObject([
    { body: { operation_mode_setting: "idle" } },
    { body: { operation_mode_setting: "charging" } },
  ]);
});
