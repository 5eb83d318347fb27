import { controls } from "./controls";
import { energyAndWeather } from "./energyAndWeather";
import { lamps } from "./lamps";
import { lettering } from "./lettering";
import { levels } from "./levels";
import { marks } from "./marks";

/** What the first page does not show, which is most of all. */
export const others = { ...controls, ...energyAndWeather, ...lamps, ...lettering, ...levels, ...marks };
