import { expect, it } from "vitest";

import { type Adding, startAdding } from "../appliance_setup/steps";
import { hurryTo } from "../support/clock";
import { asked, recorded, setPhone } from "../support/phone";
import { answer, leaveBy, text } from "../support/steps";

const CREATE = "POST /1/ble/appliances";
const UNREADABLE = "QR code read failure";

async function choosePicture(app: Adding, name: string) {
  const picture = await fetch(`${app.simulator.url}/panel/keys/${name}.png`);
  const buffer = picture.ok ? Buffer.from(await picture.arrayBuffer()) : Buffer.from("no picture");
  const [chooser] = await Promise.all([app.page.waitForEvent("filechooser"), app.press("Read QR code")]);
  await chooser.setFiles({ name: "key.png", mimeType: "image/png", buffer });
}

/** Records what the application fetches, and watches all places in which a key must never appear. */
function watch({ page, context }: Adding) {
  const fetched: string[] = [];
  const logged: string[] = [];
  page.on("request", (request) => fetched.push(request.url()));
  page.on("console", (message) => logged.push(message.text()));
  const traces = async () =>
    JSON.stringify([fetched, logged, await recorded(page), await context.storageState({ indexedDB: true })]);
  return { fetched, traces };
}

it("leads through the SESAME guide, and refuses every kind of wrong picture", async () => {
  const app = await startAdding({ os: "ios" });
  const { fetched, traces } = watch(app);
  await app.addAppliance("Smart Lock", "SESAME5 / SESAME5Pro", "Living room", "How to get QR code");
  await setPhone(app.page, { refusals: ["intents"] });
  await app.press("Open the SESAME app");
  await app.alerted("Couldn't open the SESAME app");
  await setPhone(app.page, { refusals: [] });
  expect(fetched.join()).not.toMatch(/wasm|readQRScreens/);
  await app.press("Open the SESAME app");

  // The decoder is lost on its way, and then fetched for the next picture.
  await app.page.route("**/*.wasm", (route) => route.abort());
  await choosePicture(app, "no-code");
  await app.alerted("QR code decode failure");
  await app.page.unroute("**/*.wasm");

  for (const [picture, words] of [
    ["no-code", UNREADABLE],
    ["two-codes", UNREADABLE],
    ["foreign-code", UNREADABLE],
    ["cut-key", UNREADABLE],
    ["guest-key", "Only QR codes for owner or manager keys can be used."],
    ["sesame-bot", "QR code is incorrect"],
    ["broken-key", /reason: The key is not valid base64$/],
    ["no picture at all", "QR code decode failure"],
  ] as const) {
    await choosePicture(app, picture);
    await app.alerted(words);
  }
  const isForeign = (address: string) => address.startsWith("http") && !address.startsWith(app.simulator.url);
  expect(fetched.filter(isForeign)).toEqual([]);
  expect(await traces()).not.toContain("not*base64");
});

it("adds a SESAME5 from its QR picture, though it is far away and fails at first", async () => {
  const app = await startAdding();
  const { traces } = watch(app);
  await app.addAppliance("Smart Lock", "SESAME5 / SESAME5Pro", "Living room", "Skip");
  await app.panel.household({ bluetoothScan: "weak", bluetoothLink: "error" });
  await choosePicture(app, "sesame5");
  await app.press("Garden gate");
  await app.alerted(/may be too far for stable operation/);
  await app.alerted("Failed to connect SESAME5", "Help");
  await expect.poll(() => asked(app.page, "openURL")).toEqual([expect.stringContaining("25139974407833")]);
  await app.panel.household({ bluetoothLink: "done" });
  await app.press("Garden gate");
  await app.alerted(/may be too far for stable operation/);
  await app.press("Next");
  await app.closed();
  const shared_key = {
    product: 5,
    secret: expect.stringMatching(/^fb20456a[0-9a-f]{24}$/),
    uuid: "11200416-0103-0701-8D00-5E5A3E000005",
  };
  expect(await app.sent(CREATE)).toMatchObject([
    {
      nickname: "Garden gate",
      image: "ico_lock",
      ble: { addr: "d0:2a:5e:31:08:c5", sesame5: { shared_key, level: 0 } },
    },
  ]);
  await app.page.mouse.wheel(0, 3000);
  await app.unlock("Garden gate", /appliances\/.*\/exec\/sesame5$/);
  expect(await traces()).not.toContain("fb20456a");
});

it("adds a SESAME bot on a hub that is new enough, and asks before adding it again", async () => {
  const app = await startAdding({ clock: true }, ({ panel }) =>
    panel.household({ hub: { id: "hub-8n224090018233", firmware_version: "Ovra-mini/1.14.5" } }),
  );
  await app.addAppliance("Button Pusher", "SESAME bot", "Bedroom");
  await app.alerted(/^To add SESAME bot, .* 1\.14\.6 or above/);
  await app.press("Living room", "Skip");
  const scanWhen = async (bluetoothScan: string) => {
    await app.panel.household({ bluetoothScan });
    await choosePicture(app, "sesame-bot");
  };
  await app.refuseNext("POST /1/devices/hub-7w325110004217/ble_macro/scan/sesame_bot");
  await scanWhen("found");
  await app.alerted("Not now");
  await app.told("Not now");
  await app.press("Back");
  await scanWhen("nothing");
  await app.alerted("SESAME bot not found.");
  await scanWhen("error");
  await app.alerted("Request failed: 12");
  await scanWhen("silent");
  await hurryTo(text(app.page, "Request timed out"), 5000);
  await answer(app.page, "OK");
  await app.panel.household({ bluetoothScan: "found" });
  await app.panel.stream({ ack: "early" });
  await choosePicture(app, "sesame-bot");
  await app.press("Kettle", "Next");
  await app.page.getByText("Confirm New Appliance").waitFor({ state: "detached" });

  await app.press("Button Pusher", "SESAME bot", "Living room", "Skip");
  await choosePicture(app, "sesame-bot");
  await app.press("Kettle");
  await app.alerted("This appliance is already registered. Do you want to register again?", "Cancel");
  expect(await app.sent(CREATE)).toMatchObject([
    { model_type: "BLE_SESAME_BOT", ble: { sesame: { key_level: "manager" } } },
  ]);
  await app.restart();
  await app.operate("Kettle", "click", /ble_macro\/exec$/);
});

it("links a Qrio account once for each authorisation, and adds the locks of its master keys", async () => {
  const app = await startAdding();
  const authorise = async () => {
    const [popup] = await Promise.all([app.context.waitForEvent("page"), app.press("Link Account")]);
    await popup.getByRole("link", { name: "Allow" }).click();
  };
  await app.addAppliance("Cleaner");
  await leaveBy(app.page, "Back");
  await app.press("Smart Lock", "Qrio Lock", "Living room");
  await app.panel.household({ qrioAccount: "noMasterKey" });
  await authorise();
  await app.alerted("No Master Keys found in this Qrio Lock account");
  await app.panel.household({ qrioAccount: "otherAccount" });
  await authorise();
  await app.alerted(/^You are already linked to another Qrio Lock account/);

  await app.role("checkbox", "Office").click();
  await app.alerted("You can only add Master Keys to Tavelo Ovra");
  await app.role("checkbox", "Main entrance").click();
  await app.alerted(/you need to delete Front door from/);
  await app.role("checkbox", "Storeroom").click();
  await app.refuseNext("POST /1/qrio/appliance");
  await app.press("1 appliance", "Done");
  await app.alerted("Not now");
  await app.press("Smart Lock", "Qrio Lock", "Living room");
  await authorise();
  await app.alerted(/^You are already linked to another Qrio Lock account/);
  await app.role("checkbox", "Storeroom").click();
  await app.role("checkbox", "Side door").click();
  await app.press("2 appliances", "Side door");
  await app.name("Patio");
  await app.press("Save", "Done");
  await app.closed();
  // The page's answer reaches the application twice each time: by the browser and as an incoming link.
  expect(await app.sent("POST /1/qrio/integration_code")).toHaveLength(3);
  expect((await app.sent("POST /1/qrio/appliance")).slice(1)).toMatchObject([
    {
      user: { id: "qrio-haruka" },
      qrio_locks: [
        { nickname: "Storeroom", master_key: { id: "key-15" } },
        { nickname: "Patio", image: "ico_lock", lock: { lock_setting: { sub_lock: { id: "13" } } } },
      ],
    },
  ]);
  await app.page.mouse.wheel(0, 3000);
  await app.unlock("Patio", /^POST .*appliance-.*qrio$/);
});
