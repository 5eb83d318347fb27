import { expect, it } from "vitest";

import { toException } from "./toException";

function unreadable(): unknown {
  try {
    return JSON.parse("secret");
  } catch (error) {
    return error;
  }
}

it("reports a failure without what it carries along or quotes", () => {
  const withRequest = Object.assign(new Error("refused"), { request: { headers: { token: "secret" } } });
  const exceptions = [withRequest, unreadable(), "secret", { token: "secret" }].map(toException);
  expect(JSON.stringify(exceptions)).not.toContain("secret");
  expect(exceptions).toMatchObject([
    { type: "Error", value: "refused" },
    { type: "SyntaxError" },
    { value: "string" },
    { value: "object" },
  ]);
});
