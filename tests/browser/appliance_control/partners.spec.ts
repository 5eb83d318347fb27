/*
 * Tests a curtain, two locks and a button-pressing bot, whose commands can be refused, go
 * unanswered or be confirmed by the hub while the cloud's answer is lost. The page's state comes
 * from several sources that may arrive out of order, and the tests fix which one wins. `requested`
 * compares the entire list of recorded requests, so an entry of `{}` stands for one whose content
 * doesn't matter, and a request too many fails as well as one too few.
 */
import { expect, it } from "vitest";

import { hurryTo, leap } from "../support/clock";
import { refused } from "../support/cloud";
import { turnLock } from "../support/flows";
import { comeBack, setPhone } from "../support/phone";
import { answer, button, onTabs, press, sent, text, told } from "../support/steps";
import { holdAnswer, loseAnswer, quiet } from "../support/traffic";
import { app, close, expectNoAlert, page, requested, startFamilyForEach } from "./steps";

startFamilyForEach();

const CURTAIN = "POST /1/appliances/curtain-living-room/mornin_plus";

/** Stops the page's clock, so that the curtain's commands leave only when a test puts it forward. */
const holdClock = async () => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);

it("opens and stops the curtain, through a refusal, a silence and an early answer", async () => {
  // Opening the remote already sends a request with the chosen curtains, before any command.
  const bodies: object[] = [{ mornin_plus_ids: "curtain-left,curtain-right", hi_speed_mode: "off" }];
  // Adds the expected body before checking, and checks the whole history, so a command sent twice
  // fails here even if both bodies are right.
  const command = async (name: string) => {
    await press(page, name);
    bodies.push({ command: name.toLowerCase() });
    await requested(CURTAIN, bodies);
  };
  await press(page, "Curtains");
  await requested(CURTAIN, bodies);

  await app.panel.household({ refuseNextCommand: true });
  await command("Open");
  await told(page, /^Make sure the mornin' plus is turned on/);
  await answer(page, "OK");

  await app.panel.stream({ ack: "none" });
  await command("Open");
  // A silent curtain is no error: after 65 seconds of page time there is still no alert, and the
  // command still shows as being sent.
  await expectNoAlert();
  await page.getByRole("progressbar", { name: "Sending" }).waitFor();

  await app.panel.stream({ ack: "early" });
  await command("Stop");
  await told(page, "Successfully Sent");

  // The last command is answered when the header belongs to another appliance.
  await holdClock();
  await button(page, "Open").dispatchEvent("click");
  await page.getByRole("button", { name: "Close", exact: true }).first().dispatchEvent("click");
  // Page time passes in two portions, 600 ms before the TV is opened and 1000 ms after, so that
  // the curtain's command is settled with the TV in front.
  await page.clock.runFor(600);
  await button(page, "TV").dispatchEvent("click");
  await button(page, "Mute").waitFor();
  await leap(page, 1000);
  await requested(CURTAIN, [...bodies, { command: "open" }]);
  await quiet(page);
  expect(await page.getByText("Successfully Sent").count()).toBe(0);
});

it("opens the curtain at once when the phone goes into the pocket", async () => {
  await press(page, "Curtains");
  await requested(CURTAIN, [{}]);
  await quiet(page);
  await holdClock();
  await button(page, "Open").dispatchEvent("click");
  await setPhone(page, { appState: "background" });
  await requested(CURTAIN, [{}, { command: "open" }]);
  // The timer that would have sent the command is now overdue; the unchanged list shows that it
  // doesn't open the curtain a second time.
  await leap(page, 5000);
  await requested(CURTAIN, [{}, { command: "open" }]);
});

it("keeps the choice of a curtain that was made while an earlier change was on its way", async () => {
  await press(page, "Curtains");
  await requested(CURTAIN, [{}]);
  await quiet(page);
  await holdClock();
  const path = "/1/appliances/curtain-living-room/mornin_plus";
  await app.panel.fault({ method: "POST", path, delay: 1000 });
  await button(page, "Hi-Speed mode").dispatchEvent("click");
  await leap(page, 1000);
  await button(page, "ico_living_yellow").dispatchEvent("click");
  await leap(page, 1000);
  const mornin_plus_ids = "curtain-left,curtain-right";
  // The third body carries both changes, so the delayed answer to the first one hasn't reset the
  // curtain picked in the meantime.
  await requested(CURTAIN, [
    {},
    { hi_speed_mode: "on", mornin_plus_ids },
    { hi_speed_mode: "on", mornin_plus_ids: `${mornin_plus_ids},curtain-balcony` },
  ]);
});

it("keeps the choice of a curtain whose remote is closed and opened again at once", async () => {
  await press(page, "Curtains");
  await requested(CURTAIN, [{}]);
  await quiet(page);
  const release = await holdAnswer(page, "**/api/1/appliances/curtain-living-room/mornin_plus");
  await press(page, "ico_living_yellow");
  await page.getByRole("button", { name: "Close", exact: true }).first().click();
  await onTabs(page);
  await press(page, "Curtains");
  await button(page, "ico_living_yellow").waitFor();
  const mornin_plus_ids = "curtain-left,curtain-right,curtain-balcony";
  // Reopening sends the curtains again, as opening did, and must already include the balcony
  // although the first answer is still held back.
  await requested(CURTAIN, [{}, { mornin_plus_ids }, { mornin_plus_ids }]);
  // The late answer must not bring back the old choice: "Open" below still names all three
  // curtains.
  release();
  await quiet(page);
  await press(page, "Open");
  await requested(CURTAIN, [{}, {}, {}, { mornin_plus_ids, command: "open" }]);
});

it("shows of a Qrio Lock only what it has reported", async () => {
  const QRIO = "POST /1/appliances/lock-front-door/qrio";
  await press(page, "Front door");
  await app.panel.household({ refuseNextCommand: true });
  await turnLock(app, "unlock", QRIO);
  await told(page, "Request failed: error_motor_jammed");
  await answer(page, "OK");
  await told(page, "Locked");

  await turnLock(app, "unlock", QRIO);
  await told(page, "Unlocked");
  // The lock is turned without the app here, so its report changes the screen without adding a
  // request.
  await app.panel.household({ turnLock: { id: "lock-front-door", locked: true } });
  await told(page, "Locked");

  await app.panel.stream({ ack: "none" });
  await turnLock(app, "unlock", QRIO);
  await told(page, "Unlocking");
  // With no report the screen falls back to the last known state. The lock has turned all the
  // same, which shows only after the alert is answered.
  await hurryTo(text(page, "Locked"), 5000);
  await answer(page, "OK");
  await told(page, "Unlocked");

  await app.panel.stream({ ack: "early" });
  await turnLock(app, "lock", QRIO);
  await told(page, "Locked");
  await expectNoAlert();
  await requested(QRIO, [
    { command: "open" },
    { command: "open" },
    { command: "open" },
    { command: "close" },
  ]);
});

it("believes the hub when the cloud's answer to a command is lost", async () => {
  const QRIO = "/1/appliances/lock-front-door/qrio";
  const BOT = "/1/appliances/bot-coffee-machine/ble_macro/exec";
  await press(page, "Front door");
  await loseAnswer(page, `**/api${QRIO}`);
  await turnLock(app, "unlock", `POST ${QRIO}`);
  await told(page, "Unlocked");
  await expectNoAlert();
  await close();

  await press(page, "Coffee machine");
  await loseAnswer(page, `**/api${BOT}`);
  await press(page, "click");
  // The button is barred while the bot works; its release without an alert shows that the hub's
  // report was enough.
  await expect.poll(() => button(page, "click").isDisabled()).toBe(true);
  await expect.poll(() => button(page, "click").isEnabled()).toBe(true);
  await expectNoAlert();

  // Whoever looks away misses the bot's report, which must not pass for a failure.
  await app.panel.stream({ ack: "none" });
  await press(page, "click");
  await requested(`POST ${BOT}`, [{}, {}]);
  await quiet(page);
  await comeBack(page);
  await expect.poll(() => button(page, "click").isEnabled()).toBe(true);
  await expectNoAlert();
});

it("closes a Qrio Lock that can't be read, and drops the alert that was still waiting", async () => {
  const path = "/1/qrio/lock-front-door/status";
  await app.panel.fault({ method: "GET", path, status: 400, times: 2 });
  await press(page, "Front door");
  await page.getByRole("alertdialog").waitFor();
  await app.panel.household({ turnLock: { id: "lock-front-door", locked: false } });
  // Turning the lock causes the second failing read. Its alert can only wait behind the first, and
  // must go with the screen rather than follow it.
  await expect.poll(() => sent(app.panel, `GET ${path}`)).toHaveLength(2);
  await leap(page, 1000);
  await told(page, "Connecting");

  await answer(page, "OK");
  await page.getByText("Connecting").waitFor({ state: "detached" });
  await expectNoAlert();
});

it("unlocks and locks a SESAME 5, logs in anew after trouble, and presses the bot", async () => {
  const SESAME = "POST /1/appliances/lock-back-door/ble_macro/exec/sesame5";
  const BOT = "POST /1/appliances/bot-coffee-machine/ble_macro/exec";
  await press(page, "Back door");
  await turnLock(app, "unlock", SESAME);
  await told(page, "Unlocked");
  await app.panel.stream({ ack: "early" });
  await turnLock(app, "lock", SESAME);
  await told(page, "Locked");

  await app.panel.stream({ ack: "normal" });
  await app.panel.household({ turnLock: { id: "lock-back-door", locked: false } });
  await refused(app, SESAME, () => comeBack(page));
  await told(page, "Unlocked");

  await app.panel.household({ refuseNextCommand: true });
  await turnLock(app, "lock", SESAME);
  await told(page, "Request failed: 13");
  await told(page, "Connecting");
  await app.panel.stream({ ack: "none" });
  await refused(app, SESAME, () => answer(page, "OK"));
  await hurryTo(text(page, "Request timed out"), 5000);
  await answer(page, "OK");
  await close();
  await expectNoAlert();
  // Opening the screen, coming back to it and recovering from trouble each begin with a login, so
  // six of the nine commands are logins. The check comes after `expectNoAlert`, so a login
  // repeated after closing would make the list too long.
  const commands = ["login", "unlock", "lock", "login", "login", "lock", "login", "login", "login"];
  await requested(
    SESAME,
    commands.map((control_type) => ({ control_type })),
  );

  // The ack mode stays as set, unlike `refuseNextCommand`, which covers one command, so "none" has
  // to be lifted for the bot.
  await app.panel.stream({ ack: "normal" });
  await press(page, "Coffee machine", "click");
  await expect.poll(() => button(page, "click").isEnabled()).toBe(true);
  await app.panel.household({ refuseNextCommand: true });
  await press(page, "click");
  await told(page, "Request failed: 13");
  await answer(page, "OK");
  await refused(app, BOT, () => press(page, "click"));
  await app.panel.stream({ ack: "none" });
  await press(page, "click");
  await expect.poll(() => button(page, "click").isDisabled()).toBe(true);
  await hurryTo(text(page, "Request timed out"), 5000);
  const click = { control_type: "click" };
  // One entry for each press: confirmed, refused in two ways, and left unanswered. No failure is
  // retried by itself.
  await requested(BOT, [click, click, click, click]);
});
