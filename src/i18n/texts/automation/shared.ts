export const automationSharedTexts = {
  Interval: "間隔",
  click: "クリック",
} as const;
