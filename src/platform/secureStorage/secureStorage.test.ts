import { expect, test } from "vitest";

import { secureStorage } from ".";

const options = { service: "test" };

test("a short record does not overtake a long one written before it", async () => {
  const long = "x".repeat(5_000_000);
  const writes = [long, "second", "third"].map((value) => secureStorage.setItem("auth", value, options));
  const read = secureStorage.getItem("auth", options);
  await Promise.all(writes);
  expect(await read).toBe("third");

  await secureStorage.setItem("other", "日本語", options);
  expect(await secureStorage.getItem("other", options)).toBe("日本語");
  expect(await secureStorage.getItem("auth", { service: "another" })).toBeNull();

  void secureStorage.removeItem("auth", options);
  expect(await secureStorage.getAllKeys(options)).toEqual(["other"]);
});
