export const curtainTexts = {
  "Failed to control mornin' plus": "mornin' plusを操作できませんでした",
} as const;
