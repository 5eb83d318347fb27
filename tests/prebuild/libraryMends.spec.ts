import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import { expect, it } from "vitest";

import { mendLibrary } from "../../tools/mendLibraries.mjs";

it("mends a library once, and fails when it finds neither the fault nor its mend", () => {
  const folder = mkdtempSync(join(tmpdir(), "library-"));
  const path = join(folder, "build.gradle");
  const mend = () => mendLibrary(folder, { file: "build.gradle", from: "get(name,", to: 'get("name",' });
  try {
    writeFileSync(path, "a get(name, 1)\nb get(name, 2)\n");
    mend();
    mend();
    expect(readFileSync(path, "utf8")).toBe('a get("name", 1)\nb get("name", 2)\n');
    writeFileSync(path, "a get(other, 1)\n");
    expect(mend).toThrow("build.gradle has changed");
  } finally {
    rmSync(folder, { recursive: true });
  }
});
