import { categoriesTexts } from "./categories";
import { echonetLiteTexts } from "./echonetLite";
import { editApplianceTexts } from "./editAppliance";
import { editSignalTexts } from "./editSignal";
import { firstRunTexts } from "./firstRun";
import { infraredTexts } from "./infrared";
import { matterTexts } from "./matter";
import { powerTestTexts } from "./powerTest";
import { sharedTexts } from "./shared";
import { smartMeterTexts } from "./smartMeter";

export const applianceSetupTexts = {
  ...categoriesTexts,
  ...echonetLiteTexts,
  ...editApplianceTexts,
  ...editSignalTexts,
  ...firstRunTexts,
  ...infraredTexts,
  ...matterTexts,
  ...powerTestTexts,
  ...sharedTexts,
  ...smartMeterTexts,
} as const;
