export const curtainTexts = {
  "A command for the curtain": "カーテンの操作",
  "Failed to control mornin' plus": "mornin' plusを操作できませんでした",
} as const;
