import { afterAll, beforeAll, describe, expect, it } from "vitest";

import { automationActions, automations } from "../../../simulator/world/samples";
import { type App, start } from "../support/start";
import { button, gone } from "../support/steps";
import { TRIGGER_EDITOR, updated } from "./steps";

// The family's automations lack these three kinds of action.
const { tv_signal, light_projector, ble_private_macro } = automationActions;
const enriched = { ...automations.humidity_under, actions: [tv_signal, light_projector, ble_private_macro] };

const STORED = Object.values({ ...automations, humidity_under: enriched }).filter(
  (automation) => automation !== automations.heatstroke_alert,
);

/** These presses leave an action's editor without a change. On a remote it is the button already chosen. */
const KEEPING_PRESS: Record<string, string | undefined> = {
  [automationActions.aircon.id]: "Save",
  [automationActions.slowstart_aircon.id]: "Save",
  [automationActions.mornin_plus.id]: "Save",
  [automationActions.scene.id]: "Back",
  [automationActions.signal.id]: (automationActions.signal.action.signal as { name: string }).name,
  [automationActions.tv.id]: "Power",
  [automationActions.light.id]: "On",
  "action-light-off": "Off",
  [tv_signal.id]: "Sound bar",
  [light_projector.id]: "Night light",
  [ble_private_macro.id]: "Power",
};

/** Hubs and appliances are compared by id. A geofence's identifier is ignored, since showing its map renews it. */
const essence = (automation: unknown): unknown =>
  JSON.parse(JSON.stringify(automation), (key, value) => {
    if (key === "device" || key === "appliance") return value.id;
    return key === "identifier" ? undefined : value;
  });

describe.each(["Asia/Tokyo", "America/Bogota"])(
  "opened in its editors and saved untouched in %s",
  (timezoneId) => {
    let app: App;

    // These presses don't wait for the slides to end, or the table would take minutes.
    const hit = (name: string | RegExp) => button(app.page, name).dispatchEvent("click");
    const heading = (name: string) => app.page.getByRole("heading", { name, exact: true, level: 1 });

    beforeAll(async () => {
      app = await start({ timezoneId, context: { viewport: { width: 390, height: 1400 } } });
      await app.panel.household({ automation: enriched });
      await app.page.getByRole("tab", { name: "Automation" }).click();
    });
    afterAll(() => app.close());

    it.each(STORED)("$name reaches the cloud as it was", async (stored) => {
      await hit(new RegExp(`^${stored.name}`));
      await heading("Edit Automation").waitFor();
      await hit(
        /^(Home Location|Location|Time & Day|Temperature|Humidity|Illumination|Motion|Buy Power|Sell Power) /,
      );
      await button(app.page, /^(Time \d|Time & Day (Always|Custom))/).waitFor();
      // A power trigger can't be saved before it is changed.
      await hit((await button(app.page, "Save").isDisabled()) ? "Back" : "Save");
      await gone(app.page, TRIGGER_EDITOR);

      for (const { id, action } of stored.actions) {
        const keeping = KEEPING_PRESS[id];
        if (!keeping) continue;
        const { nickname, name = nickname } = (action.appliance ?? action.scene) as Record<string, string>;
        await hit(new RegExp(`^${name}`));
        await heading(name ?? "").waitFor();
        // The form has a Save button, too.
        await heading("Edit Automation").waitFor({ state: "hidden" });
        await app.page.getByRole("progressbar").waitFor({ state: "detached" });
        await hit(keeping);
        await heading("Edit Automation").waitFor();
      }

      await hit("Save");
      await gone(app.page, "Edit Automation");
      expect(essence((await updated(app)).at(-1))).toEqual(essence(stored));
    });
  },
);
