/*
 * Builds a text from three sample blocks and checks the header and the sentence for each kind: one
 * package, several packages, and a package without a source.
 */
import { expect, it } from "vitest";

import { toLicensesText } from "./toLicensesText";

it("names the packages of a notice and where their sources are", () => {
  // Splitting at the separator gives the header and then one part per block, in the order of the
  // input. The blank line inside the first notice must not split it.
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
  // The licence sentence follows the name directly, so no half-empty download sentence is left.
  expect(silent).toMatch(/: delta\. This software/);
});
