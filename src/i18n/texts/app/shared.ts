export const sharedTexts = {
  "This part of the application is not here yet.": "この機能はまだご利用いただけません。",
  "This screen can't be shown right now.": "この画面を表示できません。",
  EneFarm: "エネファーム",
} as const;
