export const curtainTexts = {
  "Failed to control mornin' plus": "mornin' plus を操作できませんでした",
} as const;
