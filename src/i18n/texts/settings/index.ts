import { accountTexts } from "./account";
import { appearanceTexts } from "./appearance";
import { assistantsTexts } from "./assistants";
import { deviceTexts } from "./device";
import { listTexts } from "./list";
import { matterTexts } from "./matter";
import { removeDeviceTexts } from "./removeDevice";
import { retailerTexts } from "./retailer";
import { stackTexts } from "./stack";

export const settingsTexts = {
  ...accountTexts,
  ...appearanceTexts,
  ...assistantsTexts,
  ...deviceTexts,
  ...listTexts,
  ...matterTexts,
  ...removeDeviceTexts,
  ...retailerTexts,
  ...stackTexts,
} as const;
