import { expect, it } from "vitest";

import { countSteps, tipsArrayToMatrix, withTrackingCode } from "./content";

const CODE = "utm_source=app&utm_medium=referral&utm_campaign=discover";

it.each([
  ["https://a.example/news", `https://a.example/news?${CODE}`],
  ["https://a.example/?id=1", `https://a.example/?id=1&${CODE}`],
  ["https://a.example/news#part", `https://a.example/news?${CODE}#part`],
  ["https://a.example/?id=1#part?", `https://a.example/?id=1&${CODE}#part?`],
])("%s is opened with the tracking code in its query", (link, opened) => {
  expect(withTrackingCode(link)).toBe(opened);
});

it("leaves steps that are not offered out of the count", () => {
  expect(countSteps({ a: true, b: false, c: null, d: true, e: false })).toEqual({ done: 2, total: 4 });
});

it("puts the last of an odd number of tips in a column of its own", () => {
  expect(tipsArrayToMatrix([1, 2, 3, 4, 5])).toEqual([[1, 2], [3, 4], [5]]);
});
