import { answer, fill, native, panel, press, requests, start, told } from "./support";

beforeAll(() => start());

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

  await addAppliance("Smart Lock", "SESAME5 / SESAME5Pro", "Living room", "Skip", "Read QR code");
  expect(await answer("OK")).toMatchObject({ title: "QR code read failure" });
  await press("Read QR code");
  await press("Garden gate");
  await told("Confirm New Appliance");
  expect(scan).toHaveBeenLastCalledWith("data:image/jpeg;base64,cGhvdG8=", ["qr"]);
});
