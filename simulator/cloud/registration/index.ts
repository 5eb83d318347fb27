import type { Operations } from "../operation";
import { bluetooth } from "./bluetooth";
import { curtains } from "./curtains";
import { echonetScan } from "./echonetScan";
import { qrio } from "./qrio";

/** These operations find and add the appliances that have no infrared remote control. */
export const registration: Operations = { ...echonetScan, ...bluetooth, ...curtains, ...qrio };
