export const tabTexts = {
  // Tiles
  AUTO: "自動",
  DRY: "除湿",
  "Exit editing": "編集を終了",
  FAN: "送風",
  Off: "オフ",
  On: "オン",
  "Tap to add an appliance.": "タップして\n家電を追加",

  // Adding something
  "Add new ECHONET Lite device": "ECHONET Lite機器を追加",
  "Add new appliance": "家電を追加",
  "Add new scene": "シーンを追加",
  "Connect to smart meter": "スマートメーターに接続",
  Later: "あとで",
  "The Ovra E firmware needs to be updated to add a Panasonic Enefarm. Do you want to update now?":
    "パナソニックのエネファームを追加するには、Ovra Eのソフトウェアの更新が必要です。今すぐ更新しますか？",
  Update: "更新",

  // Around the grid
  "Notifications allow us to notify you whenever an event occurs, such as when your automation is activated.":
    "通知を許可すると、オートメーションが実行されたときなどにお知らせします。",
  "Please ask the homeowner to link with ze Denki.":
    "ze Denkiとの連携は、ホームのオーナーに依頼してください。",
} as const;
