export const sharedTexts = {
  "EcoCute is activated from {{from}} to {{to}}": "エコキュートは{{from}}から{{to}}まで沸き上げます",
  "Collecting Data": "データを収集しています",
  "Please wait for a while for data to be reflected": "データが反映されるまでしばらくお待ちください",
  Today: "今日",
} as const;
