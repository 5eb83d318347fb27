import { readFileSync } from "node:fs";

import { expect, it } from "vitest";

import licenses from "./licenses.json";
import { toLicensesText } from "./toLicensesText";

it("names the packages of a notice and where their sources are", () => {
  const [header, one, several, silent] = toLicensesText([
    { packages: [{ name: "alpha", source: "https://a.example" }], notice: "MIT\n\nAlpha's" },
    {
      packages: [
        { name: "beta", source: "https://b.example" },
        { name: "gamma", source: "https://c.example" },
      ],
      notice: "ISC",
    },
    { packages: [{ name: "delta", source: "" }], notice: "BSD" },
  ]).split("\n\n-----\n\n");
  expect(header).toMatch(/^THE FOLLOWING SETS FORTH .* TAVELO PRODUCT\.$/);
  expect(one).toBe(
    "The following software may be included in this product: alpha. A copy of the source code may be downloaded from https://a.example. This software contains the following license and notice below:\n\nMIT\n\nAlpha's",
  );
  expect(several).toContain("from https://b.example (beta), https://c.example (gamma). This software");
  expect(silent).toMatch(/: delta\. This software/);
});

it("holds a notice of every package that the application asks for", () => {
  const { dependencies } = JSON.parse(readFileSync("package.json", "utf8"));
  const named = new Set(licenses.flatMap(({ packages }) => packages.map(({ name }) => name)));
  const missing = Object.keys(dependencies).filter((name) => !named.has(name));
  expect(missing, "run: node src/settings/licenses/collectLicenses.mjs").toEqual([]);
});
