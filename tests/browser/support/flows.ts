import type { Page } from "playwright-core";

import { refused } from "./cloud";
import type { App } from "./start";
import { button, leaveBy, press, sent } from "./steps";
import { quiet, until } from "./traffic";

// Journeys of several folders go these ways.

/** Opens the settings of a home from the tabs. */
export async function openHome(page: Page, name: string): Promise<void> {
  await press(page, "Settings", new RegExp(`^${name} (Owner|Guest) /`));
  await button(page, "Save").waitFor();
}

/** Opens an appliance's control screen and waits for it, since the tab beneath has an "Edit" and an "Add", too. */
export async function openControl(page: Page, tile: string | RegExp): Promise<void> {
  await press(page, tile);
  await button(page, "Close").waitFor();
}

/** The first Save is refused, which must keep the editor with its changes; the second one closes it. */
export async function saveAtSecondTry(app: App, request: string): Promise<void> {
  await refused(app, request, () => press(app.page, "Save"));
  await leaveBy(app.page, "Save");
}

/** A lock takes no tap before its animation has ended, so this taps until its command has left. */
export async function turnLock({ page, panel }: App, name: "lock" | "unlock", request: string | RegExp) {
  await button(page, name).waitFor();
  const before = (await sent(panel, request)).length;
  await until(`the command to ${name}`, async () => {
    await press(page, name);
    await quiet(page);
    return (await sent(panel, request)).length > before;
  });
}
