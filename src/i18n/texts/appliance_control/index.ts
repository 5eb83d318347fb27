import { batteryTexts } from "./battery";
import { curtainTexts } from "./curtain";
import { eliiyTexts } from "./eliiy";
import { evcdTexts } from "./evcd";
import { locksTexts } from "./locks";
import { macrosTexts } from "./macros";
import { sharedTexts } from "./shared";
import { waterTexts } from "./water";

export const applianceControlTexts = {
  ...batteryTexts,
  ...curtainTexts,
  ...eliiyTexts,
  ...evcdTexts,
  ...locksTexts,
  ...macrosTexts,
  ...sharedTexts,
  ...waterTexts,
} as const;
