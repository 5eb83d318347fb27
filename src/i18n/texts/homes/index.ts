import { invitationTexts } from "./invitation";
import { locationTexts } from "./location";
import { membersTexts } from "./members";
import { moveTexts } from "./move";
import { settingTexts } from "./setting";
import { sharedTexts } from "./shared";
import { townTexts } from "./town";

export const homesTexts = {
  ...invitationTexts,
  ...locationTexts,
  ...membersTexts,
  ...moveTexts,
  ...settingTexts,
  ...sharedTexts,
  ...townTexts,
} as const;
