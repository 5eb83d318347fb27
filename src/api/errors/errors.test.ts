/*
 * Checks how failures are sorted and described: which replies count as a refusal with a message
 * for the user, which mean a missing login, and what may appear in a log. Most cases build an
 * HttpFailure by hand and pass it through the functions under test, so no request is made.
 */
import { expect, it, vi } from "vitest";

import {
  apiClientUnsuccessfulResponseError,
  ClientRequestId,
  describeError,
  HttpFailure,
  InvalidEmailError,
  isAPIClientUnsuccessfulResponseErrorWithAction,
  isUnauthorizedError,
} from "./index";

const refusal = (status: number, data: unknown) =>
  apiClientUnsuccessfulResponseError(
    new HttpFailure("", "ERR_BAD_RESPONSE", { status, data, headers: new Headers() }),
  );

// The URL parser lowers the case of the scheme, so "HTTPS:" passes, yet the link is handed on as
// written. "/help" has no base address and cannot be parsed.
it.each([
  ["https://tavelo.example/help", true],
  ["HTTPS://tavelo.example/help", true],
  ["mailto:help@tavelo.example", false],
  ["javascript:alert(1)", false],
  ["/help", false],
  [undefined, false],
])("offers the action link %s: %s", (action_url, offered) => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const detail = { action_title: "Help", action_url };
  // Status 499 is the last one below 500, where a body stops being read as a refusal.
  const failure = refusal(499, { code: 400002, message: "Sorry", detail });
  expect(failure).toMatchObject({ title: "", code: 400002, status: 499, errors: { _error: "Sorry" } });
  expect(failure?.detail).toEqual({ action_title: "Help", action_url: offered ? action_url : "" });
  expect(isAPIClientUnsuccessfulResponseErrorWithAction(failure)).toBe(offered);
});

// Each row breaks one condition: the status, the message, the code, or a body that is an object.
it.each([
  [500, { code: 1, message: "Sorry" }],
  [400, { code: 1, message: "" }],
  [400, { code: "", message: "Sorry" }],
  [400, "Sorry"],
  [400, null],
])("finds no readable refusal in %i %j", (status, data) => {
  expect(refusal(status, data)).toBeUndefined();
});

// A raw failure needs only the status, even with an empty body. The text "401" in another error's
// message does not count.
it("knows a missing login by its status", () => {
  const failure = new HttpFailure("", "ERR_BAD_RESPONSE", { status: 401, data: "", headers: new Headers() });
  expect(isUnauthorizedError(failure)).toBe(true);
  vi.spyOn(console, "log").mockImplementation(() => {});
  expect(isUnauthorizedError(refusal(401, { code: 1, message: "Who?" }))).toBe(true);
  expect(isUnauthorizedError(refusal(403, { code: 1, message: "No" }))).toBe(false);
  expect(isUnauthorizedError(new Error("401"))).toBe(false);
});

// Users read these numbers out as part of an error's code, so a shifted id would point the support
// to the wrong request.
it("never moves a request id", () => {
  const { SetAccessToken, GetDashboard, UpdateBatterySmartEcoMode, UpdateHeatstrokeAlert } = ClientRequestId;
  expect([SetAccessToken, GetDashboard, UpdateBatterySmartEcoMode, UpdateHeatstrokeAlert]).toEqual([
    0, 15, 153, 165,
  ]);
});

// The message of a JSON syntax error can quote its input, so only the name may remain. A thrown
// string is reduced to its type.
it("describes failures without what they were given", () => {
  const unreadable = (() => {
    try {
      return JSON.parse("secret");
    } catch (error) {
      return error;
    }
  })();
  const texts = [unreadable, new InvalidEmailError("secret@example.com"), "secret"].map(describeError);
  expect(texts).toEqual(["SyntaxError", "InvalidEmailError", "string"]);
});
