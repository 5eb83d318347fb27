import { expect, it, vi } from "vitest";

import { type CrashReport, makeCrashReporter } from "./reporter";

function unreadable(): unknown {
  try {
    return JSON.parse("secret");
  } catch (error) {
    return error;
  }
}

it("reports a failure without what it carries along or quotes", () => {
  vi.spyOn(console, "info").mockReturnValue();
  const reports: CrashReport[] = [];
  const reporter = makeCrashReporter((report) => reports.push(report));
  const withRequest = Object.assign(new Error("refused"), { request: { headers: { token: "secret" } } });
  for (const failure of [withRequest, unreadable(), "secret", { token: "secret" }])
    reporter.captureException(failure);
  expect(JSON.stringify(reports)).not.toContain("secret");
  expect(reports.map(({ exception }) => exception?.values[0])).toMatchObject([
    { type: "Error", value: "refused" },
    { type: "SyntaxError" },
    { value: "string" },
    { value: "object" },
  ]);
});
