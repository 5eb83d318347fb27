import {
  answer,
  comeBack,
  fireEvent,
  holdRequests,
  labelled,
  leave,
  os,
  panel,
  pause,
  press,
  requests,
  sent,
  start,
  told,
  until,
} from "./support";

it("unlocks, locks and charges with the EV charger", async () => {
  await start();
  await press("Car charger");
  await press("Unlock charger");
  await told("Lock charger");
  // The gauge and the buttons come back only when the waiting animation has reported the end of a pass.
  await told("0%");
  await press("Lock charger");
  await told("28.4 kWh");

  const release = holdRequests();
  await press("Charge");
  await told("- kWh");
  release();
  await told("28.4 kWh");
  expect(await requests("/echonetlite/set")).toMatchObject([
    { body: { vehicle_connection_confirmation: "16" } },
  ]);
  expect(await requests("/echonetlite/setget")).toMatchObject([
    { body: { operation_mode_setting: "idle" } },
    { body: { operation_mode_setting: "charging" } },
  ]);
});

it("tells on the return what failed in the pocket, and tells the next failure, too", async () => {
  const { path } = await sent("/echonetlite/setget");
  await panel("faults", { method: "POST", path, status: 400, times: 2 });
  const release = holdRequests();
  await press("Unlock charger");
  leave();
  release();
  await pause(1000);
  comeBack();
  await answer("OK");
  await press("Unlock charger");
  await answer("OK");
});

it("saves the row that a released drum is heading for", async () => {
  await start();
  await press("Garage battery");
  await press("⇒ Normal");
  await press(/^End of charging/);
  const drum = await labelled("Hour");
  if (os === "ios") {
    const [wheel] = drum.findAll(({ type }) => String(type) === "RCTScrollView");
    fireEvent(wheel!, "scrollBeginDrag");
    fireEvent(wheel!, "scrollEndDrag", { nativeEvent: { targetContentOffset: { x: 0, y: 8 * 35 } } });
  } else {
    // Android doesn't tell where a released drum will stop. A screen reader turns it row by row.
    fireEvent(drum, "accessibilityAction", { nativeEvent: { actionName: "increment" } });
    await until(() => drum.props["aria-valuetext"] === "8", "the next hour");
  }
  await press("Save");
  await until(async () => (await requests("/echonetlite/setget")).length > 0, "the request");
  expect(await requests("/echonetlite/setget")).toMatchObject([
    { body: { charging_time_setting: "0x171e0800" } },
  ]);
});
