import { controls } from "./controls";
import { energyAndWeather } from "./energyAndWeather";
import { lamps } from "./lamps";
import { lettering } from "./lettering";
import { levels } from "./levels";
import { marks } from "./marks";

/** Most glyphs are here and are loaded on demand, since the first screen does not show them. */
export const others = { ...controls, ...energyAndWeather, ...lamps, ...lettering, ...levels, ...marks };
