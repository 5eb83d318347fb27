import { automationEditorTexts } from "./editor";
import { automationGuideTexts } from "./guides";
import { automationListTexts } from "./list";
import { automationSharedTexts } from "./shared";
import { automationSharingTexts } from "./sharing";
import { automationTriggerTexts } from "./triggers";

export const automationTexts = {
  ...automationEditorTexts,
  ...automationGuideTexts,
  ...automationListTexts,
  ...automationSharedTexts,
  ...automationSharingTexts,
  ...automationTriggerTexts,
} as const;
