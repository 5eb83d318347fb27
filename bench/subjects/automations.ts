import type { Page } from "playwright-core";

import { type Bench, type Figure, inEachLaunch, ms, tapUntil } from "../subject";

const FIRST_ROW = "Warm room 1";

/** This runs in the page and counts the switches whose React props have changed since the previous call. */
function countRedrawnRows(): number {
  const page = globalThis as unknown as { renderedWith?: unknown[] };
  const now = [...document.querySelectorAll("[role=switch]")].map(
    (element) => Object.entries(element).find(([key]) => key.startsWith("__reactProps"))?.[1] as unknown,
  );
  const redrawn = now.filter((props, index) => page.renderedWith?.[index] !== props).length;
  page.renderedWith = now;
  return redrawn;
}

async function rowsRedrawnByReading({ simulator }: Bench, page: Page): Promise<number> {
  await page.evaluate(countRedrawnRows);
  const reading = { device: "hub-1", metric: "te", val: 20 + Math.random() * 5 };
  await fetch(`${simulator.url}/panel/api/reading`, { method: "POST", body: JSON.stringify(reading) });
  await page.waitForTimeout(500);
  return page.evaluate(countRedrawnRows);
}

export async function automationFigures(bench: Bench): Promise<Figure[]> {
  const { list, redrawn, editor } = await inEachLaunch(bench, async (page) => ({
    list: await tapUntil(page, page.getByRole("tab", { name: "Automation" }), `//*[text()='${FIRST_ROW}']`),
    redrawn: await rowsRedrawnByReading(bench, page),
    editor: await tapUntil(
      page,
      page.getByRole("button", { name: FIRST_ROW, exact: true }),
      "//*[text()='Enable this automation']",
    ),
  }));
  return [
    ["Tap on the Automations tab to its list of 100", ms(list), "150 ms"],
    ["Tap on an automation to its editor", ms(editor), "100 ms"],
    ["Rows of the list redrawn by a sensor event", String(redrawn), "0"],
  ];
}
