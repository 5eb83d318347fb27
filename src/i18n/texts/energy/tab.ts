export const tabTexts = {
  "Add your appliances in control screen": "コントロール画面から家電を追加してください",
  "Battery operating schedule": "蓄電池の運転スケジュール",
  "Collect data from your ECHONET Lite home appliances.": "ECHONET Lite機器からデータを集めましょう",
  Current: "現在",
  Tomorrow: "明日",
  "{{date}} We plan to do a nighttime boiling. Do you want to minimize the nighttime boiling and boil during the day?":
    "{{date}}は夜間に沸き上げる予定です。夜間の沸き上げを最小限にして、昼間に沸き上げますか？",
  "{{date}} we plan to do a daytime boiling. Do you want to stop boiling during the day and automatically boil at night?":
    "{{date}}は昼間に沸き上げる予定です。昼間の沸き上げをやめて、夜間に自動で沸き上げますか？",
} as const;
