import { bleDeviceTexts } from "./bleDevice";
import { morninPlusTexts } from "./morninPlus";
import { pairingTexts } from "./pairing";
import { qrioTexts } from "./qrio";
import { sesameTexts } from "./sesame";

export const partnerSetupTexts = {
  ...bleDeviceTexts,
  ...morninPlusTexts,
  ...pairingTexts,
  ...qrioTexts,
  ...sesameTexts,
} as const;
