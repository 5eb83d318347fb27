import {
  answer,
  device,
  fill,
  gone,
  labelled,
  moveTo,
  openTab,
  os,
  press,
  requests,
  sent,
  start,
  told,
} from "./support";

const PARK = { latitude: 35.7, longitude: 139.7 };

beforeAll(() => start());

it("makes an automation for arriving at a place, and tells the cloud when the phone gets there", async () => {
  await moveTo(PARK);
  await openTab("Automation");
  await told("Welcome home");
  await press("Add");
  await fill("Name", "At the park");
  await press("Add trigger");

  const { backgroundLocation } = device.permissions;
  device.permissions.backgroundLocation = "denied";
  await press(/^Location/);
  if (os === "android")
    expect((await answer("Continue")).message).toMatch(/location data even while the app is closed/);
  expect((await answer("Cancel")).title).toBe("Turn on Location Services");
  device.permissions.backgroundLocation = backgroundLocation;
  await press(/^Location/);
  await labelled("Map");
  await press("Zoom out");
  await told("500m");
  await press("Save");

  await press("Add action");
  await press("Coffee machine");
  await told("click");
  await press("Save");
  await gone("New Automation");
  const { body } = await sent("/1/rules");
  expect(body).toMatchObject({
    name: "At the park",
    triggers: [{ type: "location_enter", trigger: { ...PARK, radius: 450 } }],
    actions: [{ type: "sesame_bot" }],
  });

  // The phone was inside when the fence was drawn, which is no arrival.
  await moveTo({ latitude: 36, longitude: 139 });
  expect(await requests("/actions/invoke")).toEqual([]);
  await moveTo(PARK);
  await sent("/actions/invoke");
  expect(await requests("/actions/invoke")).toHaveLength(1);
});
