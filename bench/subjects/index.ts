import { applianceFigures } from "./appliances";
import { energyFigures } from "./energy";
import { automationFigures } from "./automations";
import { tariffFigures } from "./tariffs";
import { controlFigures } from "./control";
import { leakFigures } from "./leaks";

/** `npm run bench -- energy` takes only that subject's figures. */
export const SUBJECTS = {
  control: controlFigures,
  appliances: applianceFigures,
  energy: energyFigures,
  automations: automationFigures,
  tariffs: tariffFigures,
  leaks: leakFigures,
};
