export const tabsTexts = {
  Control: "コントロール",
  Energy: "エネルギー",
  Automation: "オートメーション",
  Discover: "見つける",
} as const;
