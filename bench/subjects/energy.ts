import { panelOf } from "../../tests/browser/support/start";
import { type Bench, type Figure, inEachLaunch, ms, tapUntil } from "../subject";

const EQUIPMENT = ["EL_SMART_METER", "EL_SOLAR_POWER", "EL_STORAGE_BATTERY", "EL_EVCD", "EL_FUEL_CELL"];
const CHART = "[data-testid=energy-series] path";

export async function energyFigures(bench: Bench): Promise<Figure[]> {
  await panelOf(bench.simulator.url).household({ energyHub: { home: "home-inn", equipment: EQUIPMENT } });

  const { tab, first, later, step, calendar } = await inEachLaunch(bench, async (page) => {
    const back = page.getByRole("button", { name: "Back" });
    const stepper = page.getByTestId("energy-stepper").getByRole("button");
    const card = page.getByRole("button", { name: /^Meter box/ });
    const times = {
      tab: await tapUntil(page, page.getByRole("tab", { name: "Energy" }), "[data-testid=energy-house]"),
      first: await tapUntil(page, card, CHART),
    };
    await back.first().click();
    await page.waitForTimeout(800);
    const again = await tapUntil(page, card, CHART);
    // The previous day's chart will be a new element, so it can be recognised by lacking this mark.
    await page.getByTestId("energy-series").evaluate((layer) => layer.setAttribute("data-former", ""));
    return {
      ...times,
      later: again,
      step: await tapUntil(page, stepper.first(), "[data-testid=energy-series]:not([data-former]) path"),
      calendar: await tapUntil(page, stepper.nth(1), "//*[text()='Sun']"),
    };
  });
  return [
    ["Tap on the Energy tab to its content", ms(tab), "150 ms"],
    ["Tap on a hub's card to its chart, the first time", ms(first), "330 ms"],
    ["Tap on a hub's card to its chart, later", ms(later), "120 ms"],
    ["A step of the date to the redrawn chart", ms(step), "65 ms"],
    ["Tap on the date to the calendar", ms(calendar), ""],
  ];
}
