import { type Bench, type Figure, inEachLaunch, ms, tapUntil } from "../subject";

export async function controlFigures(bench: Bench): Promise<Figure[]> {
  const { first, later, discover } = await inEachLaunch(bench, async (page) => {
    const open = async () => {
      const tile = page.getByRole("button", { name: bench.crowd.firstTile }).first();
      const time = await tapUntil(page, tile, "[role=slider]");
      await page.getByRole("button", { name: "Close" }).last().click();
      await page.waitForTimeout(800);
      return time;
    };
    return {
      first: await open(),
      later: await open(),
      discover: await tapUntil(
        page,
        page.getByRole("tab", { name: "Discover" }),
        "//*[text()='Latest news']",
      ),
    };
  });
  return [
    ["Tap on a tile to its control screen, the first time", ms(first), "70 ms"],
    ["Tap on a tile to its control screen, later", ms(later), ""],
    ["Tap on the Discover tab to its content", ms(discover), ""],
  ];
}
