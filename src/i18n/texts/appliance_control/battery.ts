export const batteryTexts = {
  Unknown: "不明",
} as const;
