/*
 * Takes the application through an outage: the cloud refuses the refresh, the status page explains
 * why, and a cover stays until the service is back. Faults with a limited number of uses script
 * the course of events, so the order of the steps matters. The hook starts an Android phone,
 * because one step presses its back key.
 */
import { beforeEach, expect, test } from "vitest";

import { startApp } from "../support/journey";
import { comeBack, pressBackKey } from "../support/phone";
import type { App } from "../support/start";
import { gone, press, sent, standsOn } from "../support/steps";

let app: App;

beforeEach(async () => {
  app = await startApp({ os: "android" });
});

/**
 * The prepared status is used up after `times` answers, so the outage ends by itself.
 */
const reportStatus = (status: string, times: number) =>
  app.panel.fault({
    method: "GET",
    path: "/status-page/api/v2/summary.json",
    body: { components: [{ name: "tavelo-ovra-tokyo", status }] },
    times,
  });

const countRefreshes = async () => (await sent(app.panel, "GET /3/dashboard")).length;

test("maintenance covers everything until the cloud is back, then the refresh is repeated", async () => {
  await reportStatus("under_maintenance", 1);
  await app.panel.fault({ method: "GET", path: "/3/dashboard", status: 503, times: 2 });
  await comeBack(app.page);
  await standsOn(app.page, "Under maintenance");

  // The back key must not remove the cover: its Reload button is still needed two steps later.
  await pressBackKey(app.page);
  await reportStatus("major_outage", 2);
  await press(app.page, "Reload");
  await app.page.getByText("We are currently working to restore the service.").waitFor();
  await press(app.page, "OK");
  await standsOn(app.page, "Server is down");

  // Counted just before the last Reload, so that the difference is the refresh which follows it.
  const refreshes = await countRefreshes();
  await press(app.page, "Reload");
  await gone(app.page, "Server is down");
  await app.page.getByRole("tab", { name: "Control" }).waitFor();
  // One more request, made without any further action, is the refresh that the outage had stopped.
  await expect.poll(countRefreshes).toBe(refreshes + 1);
});
