import { expect, test } from "vitest";

import { inTurn } from "./inTurn";

test("steps run in the order of the calls, also after one that failed", async () => {
  const run = inTurn();
  const done: string[] = [];
  const step = (name: string, delay: number) => () =>
    new Promise<string>((resolve, reject) => {
      setTimeout(() => {
        done.push(name);
        if (name === "fails") reject(new Error(name));
        else resolve(name);
      }, delay);
    });

  const results = await Promise.allSettled([
    run(step("slow", 20)),
    run(step("fails", 5)),
    run(step("fast", 0)),
  ]);

  expect(done).toEqual(["slow", "fails", "fast"]);
  expect(results.map(({ status }) => status)).toEqual(["fulfilled", "rejected", "fulfilled"]);
});
