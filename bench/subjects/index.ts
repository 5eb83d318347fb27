import { applianceFigures } from "./appliances";
import { automationFigures } from "./automations";
import { controlFigures } from "./control";
import { energyFigures } from "./energy";
import { leakFigures } from "./leaks";
import { tariffFigures } from "./tariffs";

/** `npm run bench -- energy` takes only that subject's figures. */
export const SUBJECTS = {
  control: controlFigures,
  appliances: applianceFigures,
  energy: energyFigures,
  automations: automationFigures,
  tariffs: tariffFigures,
  leaks: leakFigures,
};
