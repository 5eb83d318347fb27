import { editSignalTexts } from "./editSignal";

/** Merge one file for each private folder of appliance_setup/ here. */
export const applianceSetupTexts = {
  ...editSignalTexts,
} as const;
