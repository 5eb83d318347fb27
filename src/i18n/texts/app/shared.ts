export const sharedTexts = {
  EneFarm: "エネファーム",
} as const;
