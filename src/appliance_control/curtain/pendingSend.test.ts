import { expect, it } from "vitest";

import type { ZarovuRoruControlParams as Params } from "@/model/appliance";
import { createFakeClock } from "@/store/flow/testing";

import { createPendingSend } from "./pendingSend";

const open: Params = { mornin_plus_ids: "b,a", command: "open" };
const settings: Params = { mornin_plus_ids: "a,b" };

it.each([
  ["the user's change replaces a command", open, false, settings],
  ["a reply's change leaves a command alone", open, true, open],
  ["a reply's change replaces older settings", { mornin_plus_ids: "b" }, true, settings],
])("within a second, %s", (_, first, isFromStore, expected) => {
  const [clock, sent] = [createFakeClock(), [] as Params[]];
  const { sendSoon } = createPendingSend((params) => sent.push(params), clock);
  sendSoon(first);
  clock.pass(999);
  sendSoon(settings, isFromStore);
  clock.pass(5000);
  expect(sent).toEqual([expected]);
});
