export const infraredTexts = {
  "Add New Button": "ボタンを追加",
  "Waiting for a signal...": "信号を待っています…",
  "Without a remote control": "リモコンを使わずに登録",
  "Hold the remote towards Ovra,\nand press shortly the remote’s button":
    "リモコンをOvraに向けて、\nボタンを短く押してください",
  "Hold the remote towards Ovra,\nand press shortly the remote’s\nbutton you wish to register":
    "リモコンをOvraに向けて、\n登録したいボタンを\n短く押してください",
  "This signal might not work. Do you still want to register this signal?":
    "この信号は正しく動作しない可能性があります。このまま登録しますか？",
  "Try Again": "もう一度試す",
  Register: "登録",
  "Failed to detect signal": "信号を検出できませんでした",
  "Couldn't identify the air conditioner. Let's manually register the appliance!":
    "エアコンを特定できませんでした。手動で登録しましょう。",
  "Couldn't identify the tv. Let's manually register the appliance!":
    "テレビを特定できませんでした。手動で登録しましょう。",
  "Couldn't identify the light. Let's manually register the appliance!":
    "照明を特定できませんでした。手動で登録しましょう。",
} as const;
