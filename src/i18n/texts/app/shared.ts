export const sharedTexts = {
  "This part of the application is not here yet.": "この機能はまだご利用いただけません。",
  EneFarm: "エネファーム",
} as const;
