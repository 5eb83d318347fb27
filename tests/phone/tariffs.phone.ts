import { DeviceEventEmitter } from "react-native";

import {
  answer,
  field,
  fill,
  fireEvent,
  gone,
  openTab,
  press,
  requests,
  sent,
  start,
  told,
  until,
} from "./support";

beforeAll(() => start());

const flip = async (label: string, isOn: boolean) => fireEvent(await field(label), "valueChange", isOn);
const hideKeyboard = () => DeviceEventEmitter.emit("keyboardDidHide", {});

it("sets a price notification with its estimate", async () => {
  await openTab("Automation");
  await press("ENERGY", "tab");
  await press(/^Market linked notifications/);
  await press(/^Price lower than/);
  await told("Elec. price");
  await flip("Notification", true);
  await press("1 hour before", "radio");
  await press("Save");
  expect(await sent("/notifications/jepx")).toMatchObject({
    body: { direction: "down", is_active: true, minutes_before: 60, manual: { threshold: 5 } },
  });
  await gone("NOTIFY ME");
  await press("Back");
  await told("5 yen/kWh");
});

it("saves a battery's reserve when the keyboard goes, and only once", async () => {
  const MODE = "/battery/dr_smart_eco_mode";
  await openTab("Control");
  await press(/^Storage battery/);
  await told("You are part of the Battery Saving Programme!");
  await press("Close");
  await press("Tavelo Smart Eco Mode");
  await flip("Enable this mode", true);
  await sent(MODE);

  await fill("Reserve Capacity", "150");
  hideKeyboard();
  expect(await answer("OK")).toMatchObject({ title: "Invalid input" });
  await fill("Reserve Capacity", "45");
  fireEvent(await field("Reserve Capacity"), "blur");
  hideKeyboard();
  await until(async () => (await requests(MODE)).length > 1);
  expect(await requests(MODE)).toMatchObject([
    { body: { safe_minimum: "30" } },
    { body: { safe_minimum: "45" } },
  ]);
});
