// Cuts the chart font down to the letters that charts draw: 5 MB become a few dozen KB.
// Run `node tools/chartFont.mjs` after a Japanese label on a chart has changed.
import { readFile, writeFile } from "node:fs/promises";
import { createRequire } from "node:module";

import subsetFont from "subset-font";

const at = (path) => new URL(`../${path}`, import.meta.url);
const source = createRequire(import.meta.url).resolve(
  "@expo-google-fonts/noto-sans-jp/400Regular/NotoSansJP_400Regular.ttf",
);

const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, index) => 32 + index));
const labels = await readFile(at("src/i18n/texts/energy/equipment.ts"), "utf8");

const font = await subsetFont(await readFile(source), `${ascii}°¥㎥${labels}`, { targetFormat: "sfnt" });
await writeFile(at("src/ui/charts/font/NotoSansJP-Chart.ttf"), font);
