import {
  answer,
  comeBack,
  device,
  field,
  fill,
  fireEvent,
  gone,
  leave,
  leftFor,
  native,
  openLink,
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
import { playHubRadio } from "./support/hubRadio";

beforeAll(() =>
  start({
    prepare: () => panel("household", { hub: { id: "hub-6w124050003678", zeel: { linked: false } } }),
  }),
);

it("opens the retailer's application from the hub that is not linked yet", async () => {
  await press("Link");
  await press(/^Annexe/);
  await press("Open ze Denki app");
  await leftFor("/panel/partner?");
  await press("Back");
  await gone("Open ze Denki app");
  await press("Close");
});

async function addAppliance(...names: string[]) {
  await press("Add");
  await press("Add new appliance");
  // Until the categories are there, a tile of the same name would be pressed.
  await told("ADVANCED SKILLS");
  for (const name of names) await press(name);
}

it("adds a TV from its remote's signal and operates it", async () => {
  await addAppliance("TV");
  await told("Waiting for a signal...");
  await panel("household", { remoteKey: {} });
  await told("Found a Mirador TV");
  await press("Power");
  await press("Working");
  await fill("Name", "Den TV");
  await press("Save");

  await press(/^Den TV/);
  await press("Mute");
  await told("Successfully Sent");
  expect(await requests("/1/appliances")).toMatchObject([
    { body: { nickname: "Den TV", model_type: "TV" }, status: 200 },
  ]);
  await press("Close");
});

it("adds mornin' plus from the code that its application has copied", async () => {
  await addAppliance("Curtain", "mornin' plus", "Living room", "Next");
  device.installedSchemes.push("morninplus");
  await press("Next");
  await press("Open the mornin' plus app");
  await leftFor("morninplus://");
  leave();
  device.clipboard = "no link code";
  const read = native("ExpoClipboard", "getStringAsync");
  read.mockClear();
  comeBack();
  await pause(500);
  // An iPhone asks its user each time.
  expect(read).toHaveBeenCalledTimes(1);

  leave();
  device.clipboard = "0123456789abcDEF";
  comeBack();
  expect(await answer("OK")).toMatchObject({ title: "Send link code" });
  await press("Next");
  await fill("Name", "Study blinds");
  await press("Save");
  expect(await sent("/1/zarovuroru_appliances")).toMatchObject({
    body: { integration_code: "0123456789abcDEF" },
  });
});

it("adds a Qrio Lock after the login in the browser inside the application", async () => {
  const back = (page: string) => decodeURIComponent(/back=([^&]+)/.exec(page)![1]!);
  const type = "success";
  if (os === "ios")
    native("ExpoWebBrowser", "openAuthSessionAsync").mockImplementation(async (page) => ({
      type,
      url: back(page),
    }));
  await addAppliance("Smart Lock", "Qrio Lock", "Living room", "Link Account");
  if (os === "android") {
    const open = native("ExpoWebBrowser", "openBrowserAsync");
    await until(() => open.mock.calls.length);
    openLink(back(open.mock.lastCall![0]));
  }
  await press("Storeroom", "checkbox");
  await press("1 appliance");
  await press("Done");
  expect(await sent("/1/qrio/appliance")).toMatchObject({ status: 200 });
});

it("offers the smart meter's Route B pair that the phone's secure store has kept", async () => {
  const radio = await playHubRadio();
  const openForm = async () => {
    await press("Add");
    await press("Connect to smart meter");
    await told("Select device");
    await press("Garage");
  };
  const paste = async (label: string, code: string) => {
    native("ExpoClipboard", "getStringAsync").mockResolvedValue(code);
    await fill(`${label} 1`, code.slice(0, 4));
    await answer("OK");
    await until(async () => (await field(`${label} 3`)).props.value === code.slice(8, 12), "the pasted code");
  };
  await openForm();
  await paste("Route B Auth. ID", "00112233445566778899aabbccddeeff");
  await paste("Password", "ROUTEB123456");
  await press("Next");
  await told("Confirm New Appliance");
  radio.stop();
  await press("Save");

  await openForm();
  await answer("OK");
  fireEvent(await field("Route B Auth. ID 1"), "focus");
  await press(/eeff\s+\*{4} \*{4} 3456$/);
  await until(async () => (await field("Password 3")).props.value === "3456");
  await press("Back");
  await press("Close");
  await gone("Select device");
});

it("reads a SESAME key with the phone's photo picker and QR reader", async () => {
  const key = Buffer.concat([
    Buffer.from([5]),
    Buffer.alloc(22, 251),
    Buffer.from("11200416010307018d005e5a3e000005", "hex"),
  ]);
  const code = { data: `t=sk&sk=${key.toString("base64")}&l=0&n=Garden+gate` };
  native("ExponentImagePicker", "launchImageLibraryAsync").mockResolvedValue({
    canceled: false,
    assets: [{ base64: "cGhvdG8=" }],
  });
  const scan = native("ExpoCamera", "scanFromURLAsync")
    .mockResolvedValueOnce([code, code])
    .mockResolvedValueOnce([code]);

  await addAppliance("Smart Lock", "SESAME5 / SESAME5Pro", "Living room", "How to get QR code");
  native("ExpoIntentLauncher", "startActivity").mockRejectedValueOnce(new Error("No Activity found"));
  await press("Open the SESAME app");
  expect(await answer("OK")).toMatchObject({ title: "Couldn't open the SESAME app" });
  device.installedSchemes.push("sesame");
  await press("Open the SESAME app");
  await leftFor(os === "ios" ? "sesame://" : "example.sesame.MainActivity");
  await press("Read QR code");
  expect(await answer("OK")).toMatchObject({ title: "QR code read failure" });
  await press("Read QR code");
  await press("Garden gate");
  await told("Confirm New Appliance");
  expect(scan).toHaveBeenLastCalledWith("data:image/jpeg;base64,cGhvdG8=", ["qr"]);
});
