import { openIn } from "@/navigation/go";
import type { ScreenParams } from "@/navigation/params";

/** Opens the rate plan of a hub that reads a smart meter. */
export const openRateSetting = (params: ScreenParams["EnergyPriceSetting"]) =>
  openIn("RootEnergyPriceSetting", "EnergyPriceSetting", params);
