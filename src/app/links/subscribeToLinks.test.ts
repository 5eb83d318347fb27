import { expect, it, vi } from "vitest";

import { takeLaunchLink } from "./subscribeToLinks";

const handleOpenUrl = vi.hoisted(() => vi.fn(async () => {}));
vi.mock("./handleOpenUrl", () => ({ handleOpenUrl }));

it("a launch link is spent once, however often the views are built; another one counts", () => {
  for (const link of [null, "one", "one", "two"]) takeLaunchLink(link);
  expect(handleOpenUrl.mock.calls).toEqual([[{ url: "one" }], [{ url: "two" }]]);
});
