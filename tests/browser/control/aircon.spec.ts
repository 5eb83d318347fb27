import { beforeEach, expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { startApp } from "../support/journey";
import { comeBack } from "../support/phone";
import { drag, middleOf } from "../support/pointer";
import type { App } from "../support/start";
import { button, choose, onTabs, press, sent, toggle, told, turnDrum } from "../support/steps";
import { holdAnswer, loseAnswer, quiet } from "../support/traffic";

const SETTINGS = "/2/appliances/aircon-living-room/aircon_settings";

let app: App;

beforeEach(async () => {
  app = await startApp({ clock: true });
  await app.page.getByRole("button", { name: /^Air conditioner/ }).click();
  await app.page.getByRole("slider", { name: "Target temp" }).waitFor();
});

const shownTemperature = () => app.page.getByRole("slider").getAttribute("aria-valuetext");

const received = () => sent(app.panel, `POST ${SETTINGS}`);
const dragUp = () => drag(app.page.getByRole("slider"), { x: 0, y: -30 });

it("runs the air conditioner", async () => {
  const { page } = app;
  await page.getByRole("tab", { name: "Cool" }).click();
  await told(app.page, "Successfully Sent");
  await page.getByRole("progressbar", { name: "Loading" }).waitFor({ state: "detached" });

  await dragUp();
  await press(app.page, /^Fan Speed/);
  await choose(app.page, "3");
  await press(app.page, /^Direction vertical/);
  await choose(app.page, "1 (Top)");
  await press(page, "Humidify");
  await choose(page, "High");
  await press(page, "Dehumidify");
  await choose(page, "Low");
  await press(page, "Sleep");
  await toggle(page, "Sleep Mode").click();
  await press(page, "Time 07:00");
  await turnDrum(page, "Hour", 6);
  await press(page, "Save");
  await button(page, "Sleep").getByText("06:00").waitFor();
  await press(app.page, "Power Switch ON");
  await page.getByRole("button", { name: "Power Switch OFF" }).waitFor();
  await told(app.page, "Successfully Sent");

  const cool = {
    operation_mode: "cool",
    temperature: "24",
    air_volume: "auto",
    air_direction: "auto",
    button: "",
  };
  const warmer = { ...cool, temperature: "26" };
  await expect
    .poll(received)
    .toMatchObject([
      cool,
      warmer,
      { ...warmer, air_volume: "3" },
      { ...warmer, air_volume: "3", air_direction: "1" },
      { "extra.humid": "high", "extra.dehumid": "off" },
      { "extra.humid": "high", "extra.dehumid": "low", "extra.new_sleep": "off" },
      { "extra.new_sleep": "21:00" },
      { ...warmer, air_volume: "3", air_direction: "1", button: "power-off" },
    ]);
});

it("sends what a key that was held down has reached, once", async () => {
  const { keyboard } = app.page;
  const before = parseFloat((await shownTemperature()) ?? "");
  await app.page.getByRole("slider").focus();
  for (let repeats = 0; repeats < 5; repeats++) await keyboard.down("ArrowUp");
  await keyboard.up("ArrowUp");
  await told(app.page, "Successfully Sent");
  await expect.poll(received).toMatchObject([{ temperature: String(before + 2.5) }]);
});

it("has its modes and buttons in sight on a phone that lies on its side", async () => {
  await app.page.setViewportSize({ width: 667, height: 375 });
  for (const name of [/^Power Switch/, "Auto", /^Fan Speed/]) {
    const control = app.page.getByRole("button", { name }).or(app.page.getByRole("tab", { name })).last();
    await middleOf(control);
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
    expect([x > 0, x + width < 667, y > 0, y + height < 375]).toEqual([true, true, true, true]);
  }
});

it("builds on what was sent while the cloud has not answered yet", async () => {
  await app.panel.fault({ method: "POST", path: SETTINGS, delay: 1000 });
  const before = await shownTemperature();
  await dragUp();
  await expect.poll(shownTemperature).not.toBe(before);
  const chosen = await shownTemperature();
  await press(app.page, "Power Switch ON");
  await told(app.page, "Successfully Sent");
  await expect
    .poll(received)
    .toMatchObject([{ button: "" }, { button: "power-off", temperature: parseFloat(chosen ?? "") + "" }]);
});

it("presses a one-shot button once, also when the cloud keeps it as the last one pressed", async () => {
  const { page, panel } = app;
  const path = "/2/appliances/aircon-bedroom/aircon_settings";
  await press(page, "Close");
  const settings = { mode: "cool", temp: "24", vol: "auto", dir: "", dirh: "", button: "airdir-swing" };
  await panel.household({
    appliance: { id: "aircon-bedroom", settings, aircon_smart_eco_mode: null },
  });
  await panel.phone({ push: "update" });
  await page.getByRole("button", { name: /^Bedroom AC/ }).click();
  await panel.fault({ method: "POST", path, delay: 1000 });
  await press(page, "Direction vertical Fix");
  await page.getByRole("slider", { name: "Target temp" }).press("ArrowUp");
  await told(page, "Successfully Sent");
  await expect
    .poll(() => sent(panel, `POST ${path}`))
    .toMatchObject([{ button: "airdir-tilt" }, { button: "" }]);
});

it("keeps the ring while the hub is silent, until the screen or the application is left", async () => {
  const { page, panel } = app;
  await panel.stream({ ack: "none" });
  await press(app.page, "Power Switch ON");
  await page.getByRole("button", { name: "Power Switch OFF" }).waitFor();
  await leap(page, 60_000);
  const ring = page.getByRole("progressbar", { name: "Sending" });
  expect(await ring.isVisible()).toBe(true);
  await comeBack(page);
  await ring.waitFor({ state: "detached" });
  await press(page, "Power Switch OFF");
  await ring.waitFor();

  await press(app.page, "Close");
  await page.getByRole("button", { name: /^Air conditioner/ }).click();
  await page.getByRole("slider").waitFor();
  await expect.poll(() => page.getByRole("progressbar").count()).toBe(0);
});

it.each([
  [
    "is refused",
    () => app.panel.fault({ method: "POST", path: SETTINGS, status: 400, body: { code: 1, message: "No" } }),
  ],
  ["finds no network", () => app.context.setOffline(true)],
])("returns to the stored settings when a command %s", async (_, breakDown) => {
  const before = await shownTemperature();
  await breakDown();
  await dragUp();
  await told(app.page, "Sending Error");
  await expect.poll(shownTemperature).toBe(before);
  await app.page.getByRole("button", { name: "Power Switch ON" }).waitFor();
});

it("builds on a command that was carried out although its answer was lost", async () => {
  const { page } = app;
  await loseAnswer(page, `**/api${SETTINGS}`);
  await page.getByRole("tab", { name: "Cool" }).click();
  await told(page, "Sending Error");
  await page.getByRole("tab", { name: "Cool", selected: true }).waitFor();
  await dragUp();
  await expect.poll(received).toMatchObject([{ operation_mode: "cool" }, { operation_mode: "cool" }]);

  // The refresh gets lost as well, and the phone tells of no change of its network.
  await quiet(page);
  await app.panel.fault({ method: "GET", path: "/3/dashboard", drop: true, times: 2 });
  await loseAnswer(page, `**/api${SETTINGS}`);
  await press(page, "Power Switch ON");
  await told(page, "Sending Error");
  await hurryTo(button(page, "Power Switch OFF"), 1000);
});

it("stays off when the answer to an earlier command arrives after that to the last one was lost", async () => {
  const { page } = app;
  const release = await holdAnswer(page, `**/api${SETTINGS}`);
  await dragUp();
  await expect.poll(received).toHaveLength(1);
  await loseAnswer(page, `**/api${SETTINGS}`);
  await press(page, "Power Switch ON");
  await told(page, "Sending Error");
  await button(page, "Power Switch OFF").waitFor();
  const lateAnswer = page.waitForResponse(`**/api${SETTINGS}`);
  release();
  await lateAnswer;
  await quiet(page);
  await button(page, "Power Switch OFF").waitFor();
  await dragUp();
  await expect
    .poll(received)
    .toMatchObject([{ button: "" }, { button: "power-off" }, { button: "power-off" }]);
});

it("keeps its mode when an older answer arrives", async () => {
  const { page, panel } = app;
  const loads = async () => (await sent(panel, "GET /3/dashboard")).length;
  const before = await loads();
  // The dashboard is stored together with the automations, so it waits for them.
  const release = await holdAnswer(page, "**/api/2/rules?*");
  const dashboard = page.waitForResponse(/\/3\/dashboard/);
  await comeBack(page);
  await dashboard;
  await page.getByRole("tab", { name: "Cool" }).click();
  await told(page, "Successfully Sent");
  release();
  // An answer that is older than the command is asked for again.
  await expect.poll(loads).toBe(before + 2);
  await quiet(page);
  await dragUp();
  await expect.poll(received).toMatchObject([{ operation_mode: "cool" }, { operation_mode: "cool" }]);
});

it("builds on the newest choice through a closed remote, and through answers that overtake each other", async () => {
  const { page, panel } = app;
  const path = "/2/appliances/aircon-bedroom/aircon_settings";
  const open = () => page.getByRole("button", { name: /^Bedroom AC/ }).click();
  const mode = (name: string, state = {}) => page.getByRole("tab", { name, exact: true, ...state });
  const holdNext = async () => {
    const release = await holdAnswer(page, `**/api${path}`);
    return async () => {
      const hasAnswer = page.waitForResponse(`**/api${path}`);
      release();
      await hasAnswer;
    };
  };
  await press(page, "Close");
  await panel.household({ appliance: { id: "aircon-bedroom", aircon_smart_eco_mode: null } });
  await panel.phone({ push: "update" });
  await open();
  // The first request goes to the hold that was set last.
  const answerCool = await holdNext();
  const answerWarm = await holdNext();
  await mode("Warm").click();
  await mode("Cool").click();
  await press(page, "Close");
  await onTabs(page);
  await open();
  await mode("Cool", { selected: true }).waitFor();

  await answerCool();
  await answerWarm();
  await quiet(page);
  await page.getByRole("slider", { name: "Target temp" }).press("ArrowUp");
  const [warm, cool] = [{ operation_mode: "warm" }, { operation_mode: "cool" }];
  await expect.poll(() => sent(panel, `POST ${path}`)).toMatchObject([warm, cool, cool]);
});
