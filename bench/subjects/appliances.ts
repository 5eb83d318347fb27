import { storageBattery } from "../../simulator/world/samples/energyAppliances";
import { panelOf } from "../../tests/browser/support/start";
import { type Bench, type Figure, inEachLaunch, ms, tapUntil } from "../subject";

export async function applianceFigures(bench: Bench): Promise<Figure[]> {
  // The crowd has no battery, so its second appliance becomes one. Without a campaign no tutorial covers it.
  const { nickname, image, type, model, echonetlite } = storageBattery;
  await panelOf(bench.simulator.url).household({
    appliance: { id: "appliance-2", nickname, image, type, model, echonetlite },
  });

  const { first } = await inEachLaunch(bench, async (page) => ({
    first: await tapUntil(page, page.getByRole("button", { name: nickname }), "//*[text()=' kWh']"),
  }));
  return [["Tap on a battery's tile to its screen, the first time", ms(first), "70 ms"]];
}
