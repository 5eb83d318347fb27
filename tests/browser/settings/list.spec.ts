/*
 * Opens the settings while the fresh homes are held back, and compares the list before and after
 * they come. It then presses the rows that lead outside and reads the addresses from the phone's
 * record. Last, it gives the phone a lower inset and measures where the list ends.
 */
import { expect, it } from "vitest";

import { startApp } from "../support/journey";
import { asked, setPhone } from "../support/phone";
import type { App } from "../support/start";
import { press } from "../support/steps";
import { holdAnswer } from "../support/traffic";

let app: App;

/** These rows lead a user in Japan whose phone speaks English to these addresses. */
const OUTSIDE = {
  Notice: "https://tavelo.example/press/news",
  "Ovra Help Center/Contact Us": "https://help.tavelo.example/hc/ja",
  "Ovra E Help Center/Contact Us": "https://energy-help.tavelo.example/hc/ja",
  "Tavelo Store": "https://shop.tavelo.example/",
  "Privacy Policy": "https://terms.tavelo.example/en/privacy/",
  "Terms of Use": "https://terms.tavelo.example/en/",
  "Our Mission": "https://tavelo.example/mission/",
};

it("shows the stored homes until the fresh ones have come, and leads to the pages outside", async () => {
  app = await startApp();
  const { page } = app;
  await page.getByText("Ceiling light").waitFor();
  const release = await holdAnswer(page, "**/1/settings", (reply) => (reply.homes[0].name = "Tokyo house"));
  await page.getByRole("button", { name: "Settings", exact: true }).click();

  const support = page.getByRole("heading", { name: "SUPPORT" });
  // A trial click waits until the sheet has come to rest.
  await page.getByRole("button", { name: /^Mode/ }).click({ trial: true });
  // The lookahead rules out the fresh name, so this finds the stored home only.
  await page.getByRole("button", { name: /^Tokyo (?!house)/ }).waitFor();
  const place = await support.boundingBox();
  release();
  await page.getByRole("button", { name: /^Tokyo house/ }).waitFor();
  // An unchanged box means that the fresh homes have not pushed the heading away.
  expect(await support.boundingBox()).toEqual(place);

  await press(page, ...Object.keys(OUTSIDE));
  // The query is cut off, as the table holds bare addresses. Their order has to be that of the
  // presses.
  const opened = async () => (await asked(page, "openURL")).map((address) => String(address).split("?")[0]);
  await expect.poll(opened).toEqual(Object.values(OUTSIDE));

  // Above a phone's own buttons the list goes on to the lower edge, and only its end keeps clear of them.
  await setPhone(page, { insets: { bottom: 48 } });
  const { height } = page.viewportSize()!;
  const version = page.getByText(/^[\d.]+\(\d+\)$/);
  const scrollToEnd = () =>
    version.evaluate((end) => {
      let list = end.parentElement!;
      while (getComputedStyle(list).overflowY !== "auto") list = list.parentElement!;
      list.scrollTop = list.scrollHeight;
      return { list: list.getBoundingClientRect().bottom, end: end.getBoundingClientRect().bottom };
    });
  await expect.poll(scrollToEnd).toEqual({ list: height, end: height - 48 - 24 });
});
